import type { TextKeyOf, TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type en from '../texts/wizard/en';

export type WizardKey = TextKeyOf<typeof en>;

export const useWizardTexts: () => TypedTexts<typeof en> = useTranslation;
