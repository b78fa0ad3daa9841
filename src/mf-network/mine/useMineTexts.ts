import type { TextKeyOf, TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type en from '../texts/mine/en';

export type MineKey = TextKeyOf<typeof en>;

export const useMineTexts: () => TypedTexts<typeof en> = useTranslation;
