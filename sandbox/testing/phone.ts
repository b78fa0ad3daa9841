import { phoneScript } from '../phone/script.ts';

declare global {
  /** Controls the simulated phone. `change` also sets who touches the fingerprint sensor. */
  var sandboxPhone: {
    change: (changes: Record<string, unknown>) => void;
    back: () => void;
    openLink: (url: string) => void;
    openNotification: (actionId?: 'accept' | 'decline') => boolean;
  };
}

// To run a test file on the simulated phone, import this module first. Native plugins detect the phone when
// they load.
// biome-ignore lint/security/noGlobalEval: runs the script in the test's window, which `node:vm` can't
globalThis.eval(phoneScript);
