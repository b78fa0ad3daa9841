import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type shared from '../texts/en';
import type own from '../texts/guests/en';

/** The shared texts and those loaded with the guest screens. */
export const useGuestTexts: () => TypedTexts<typeof shared & typeof own> = useTranslation;
