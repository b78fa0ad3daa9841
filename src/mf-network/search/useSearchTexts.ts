/*
 * Gives search components a typed translation hook.
 */
import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import type sharedTexts from '../texts/en';
import type searchTexts from '../texts/search/en';

/**
 * The intersection admits keys of both text files, while at run time this is plain
 * `useTranslation`.
 */
export const useSearchTexts: () => TypedTexts<typeof searchTexts & typeof sharedTexts> = useTranslation;
