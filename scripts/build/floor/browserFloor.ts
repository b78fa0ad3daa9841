import type { Plugin } from 'vite';
import { exceptions } from './exceptions.ts';
import type { NewFeature } from './newInScript.ts';
import { OLDEST } from './oldestBrowsers.ts';

const isAllowed = (feature: string, file: string): boolean =>
  exceptions.some(({ what, where }) => what.test(feature) && (where?.test(file) ?? true));

/** Fails the build if the code uses a feature that one of the oldest supported browsers lacks. */
export function browserFloor(): Plugin {
  return {
    name: 'mivelo-browser-floor',
    apply: 'build',
    generateBundle: {
      // After the style sheets are generated.
      order: 'post',
      async handler(_options, bundle) {
        // Imported only here, because the compatibility data is large.
        const { newInScript } = await import('./newInScript.ts');
        const { newInStyles } = await import('./newInStyles.ts');
        const problems = new Set<string>();
        const note = (file: string, features: readonly NewFeature[]) => {
          for (const { name, missing } of features.filter((one) => !isAllowed(one.name, file)))
            problems.add(`${file}: ${name} (${missing.map((browser) => `${browser} ${OLDEST[browser]}`)})`);
        };
        for (const output of Object.values(bundle)) {
          if (output.type === 'chunk') {
            for (const [file, { code }] of Object.entries(output.modules))
              note(file.replace(`${process.cwd()}/`, ''), newInScript(code ?? ''));
          } else if (output.fileName.endsWith('.css')) {
            note(output.fileName, newInStyles(String(output.source)));
          }
        }
        if (problems.size === 0) return;
        this.error(
          `The oldest browsers that the app runs in lack what is used here:\n  ${[...problems].join('\n  ')}\nTake something older, or ask for it first ('x' in y). scripts/build/floor/exceptions.ts has what may be missing, and why.`,
        );
      },
    },
  };
}
