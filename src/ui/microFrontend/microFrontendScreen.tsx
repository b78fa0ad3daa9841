import { lazyScreen } from '@/kit/lazyScreen';
import type { MicroFrontendProps } from './MicroFrontendParcel';
import { prepare } from './prepare';

/** A screen that is a micro-frontend. What that one needs is on its way together with the host's own part. */
export const microFrontendScreen = (props: MicroFrontendProps) =>
  lazyScreen(async () => {
    const [{ default: MicroFrontendParcel }] = await Promise.all([
      import('./MicroFrontendParcel'),
      prepare(props.config),
    ]);
    return { default: () => <MicroFrontendParcel {...props} /> };
  });
