import type { TextKeyOf, TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type en from './texts/en';

export type TextKey = TextKeyOf<typeof en>;

export const useTexts: () => TypedTexts<typeof en> = useTranslation;
