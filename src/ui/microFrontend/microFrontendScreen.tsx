import { lazyScreen } from '@/kit/lazyScreen';
import { settings } from '@/services/settings';
import type { MicroFrontendProps } from './MicroFrontendParcel';
import { prepare } from './prepare';

/** Lazy-loaded screen with a micro-frontend. The code of both is loaded in parallel. */
export function microFrontendScreen(given: MicroFrontendProps) {
  const props = { ...given, basename: settings.BASENAME + given.basename };
  return lazyScreen(async () => {
    const [{ default: MicroFrontendParcel }] = await Promise.all([
      import('./MicroFrontendParcel'),
      prepare(props.config, props),
    ]);
    return { default: () => <MicroFrontendParcel {...props} /> };
  });
}
