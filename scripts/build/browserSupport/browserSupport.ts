import type { Plugin } from 'vite';
import { exceptions } from './exceptions.ts';
import { OLDEST } from './oldestBrowsers.ts';
import type { UnsupportedFeature } from './unsupportedInScript.ts';

const isAllowed = (feature: string, file: string): boolean =>
  exceptions.some(({ what, where }) => what.test(feature) && (where?.test(file) ?? true));

/** Fails the build if the code uses a feature that one of the oldest supported browsers lacks. */
export function browserSupport(): Plugin {
  return {
    name: 'mivelo-browser-floor',
    apply: 'build',
    generateBundle: {
      order: 'post',
      async handler(_options, bundle) {
        // Imported only here, because the compatibility data is large.
        const { unsupportedInScript } = await import('./unsupportedInScript.ts');
        const { unsupportedInStyles } = await import('./unsupportedInStyles.ts');
        const problems = new Set<string>();
        const addProblems = (file: string, features: readonly UnsupportedFeature[]) => {
          for (const { name, missing } of features.filter((one) => !isAllowed(one.name, file)))
            problems.add(`${file}: ${name} (${missing.map((browser) => `${browser} ${OLDEST[browser]}`)})`);
        };
        for (const output of Object.values(bundle)) {
          if (output.type === 'chunk') {
            for (const [file, { code }] of Object.entries(output.modules))
              addProblems(file.replace(`${process.cwd()}/`, ''), unsupportedInScript(code ?? ''));
          } else if (output.fileName.endsWith('.css')) {
            addProblems(output.fileName, unsupportedInStyles(String(output.source)));
          }
        }
        if (problems.size === 0) return;
        this.error(
          `The oldest supported browsers lack these features:\n  ${[...problems].join('\n  ')}\nUse an older feature, or check whether it exists ('x' in y). scripts/build/browserSupport/exceptions.ts lists the exceptions.`,
        );
      },
    },
  };
}
