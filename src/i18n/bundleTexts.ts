import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';

/** The texts of each namespace by the path of their file: "/src/i18n/firstTexts/Login/en.ts". */
type TextFiles = Record<string, Dictionary>;

/** One dictionary of many files, later ones over earlier. The folder "_top" holds the texts that stand in no namespace. */
export const bundleTexts = (...bundles: TextFiles[]): Dictionary =>
  mergeTexts(
    ...bundles
      .flatMap((files) => Object.entries(files))
      .map(([path, texts]) => {
        const namespace = path.split('/').at(-2) ?? '';
        return namespace === '_top' ? texts : { [namespace]: texts };
      }),
  );
