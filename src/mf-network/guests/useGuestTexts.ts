import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type sharedTexts from '../texts/en';
import type guestTexts from '../texts/guests/en';

export const useGuestTexts: () => TypedTexts<typeof sharedTexts & typeof guestTexts> = useTranslation;
