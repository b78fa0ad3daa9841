import { lazyScreen } from '@/kit/lazyScreen';
import { settings } from '@/services/settings';
import type { MicroFrontendProps } from './MicroFrontendParcel';
import { preloadMicroFrontend } from './prepare';

/** Lazy-loaded screen with a micro-frontend. The code of both is loaded in parallel. */
export function microFrontendScreen(options: MicroFrontendProps) {
  const props = { ...options, basename: settings.BASENAME + options.basename };
  return lazyScreen(async () => {
    const [{ default: MicroFrontendParcel }] = await Promise.all([
      import('./MicroFrontendParcel'),
      preloadMicroFrontend(props.config, props),
    ]);
    return { default: () => <MicroFrontendParcel {...props} /> };
  });
}
