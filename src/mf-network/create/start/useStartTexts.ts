import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type en from '../../texts/create/en';

export const useStartTexts: () => TypedTexts<typeof en> = useTranslation;
