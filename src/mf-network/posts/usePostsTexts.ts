import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type en from '../texts/posts/en';

export const usePostsTexts: () => TypedTexts<typeof en> = useTranslation;
