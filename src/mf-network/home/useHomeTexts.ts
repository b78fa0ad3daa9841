import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type shared from '../texts/en';
import type own from '../texts/home/en';

export const useHomeTexts: () => TypedTexts<typeof shared & typeof own> = useTranslation;
