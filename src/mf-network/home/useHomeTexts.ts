import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type sharedTexts from '../texts/en';
import type homeTexts from '../texts/home/en';

export const useHomeTexts: () => TypedTexts<typeof sharedTexts & typeof homeTexts> = useTranslation;
