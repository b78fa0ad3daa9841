import { runInThisContext } from 'node:vm';
import { phoneScript } from '../phone/script.ts';

declare global {
  /** The phone around the app. `change` also says who touches its sensor. */
  var sandboxPhone: {
    change: (changes: Record<string, unknown>) => void;
    back: () => void;
    openLink: (url: string) => void;
    openNotification: (actionId?: 'accept' | 'decline') => boolean;
  };
}

// A test file that imports this first runs on the sandbox's phone: the plugins look for it when they load.
runInThisContext(phoneScript);
