import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type shared from '../texts/en';
import type en from '../texts/search/en';

export const useSearchTexts: () => TypedTexts<typeof en & typeof shared> = useTranslation;
