import { lazyScreen } from '@/kit/lazyScreen';
import { settings } from '@/services/settings';
import type { MicroFrontendProps } from './MicroFrontendParcel';
import { prepare } from './prepare';

/** A screen that is a micro-frontend. What that one needs is on its way together with the host's own part. */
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
