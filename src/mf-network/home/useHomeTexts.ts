import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type shared from '../texts/en';
import type own from '../texts/home/en';

/** The shared texts and those loaded with the home page. */
export const useHomeTexts: () => TypedTexts<typeof shared & typeof own> = useTranslation;
