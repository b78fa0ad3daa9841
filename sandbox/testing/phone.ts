import { runInThisContext } from 'node:vm';
import shell from '../phone/shell.js?raw';

declare global {
  /** The phone around the app. `change` also says who touches its sensor. */
  var sandboxPhone: {
    change: (changes: Record<string, unknown>) => void;
    back: () => void;
    openLink: (url: string) => void;
  };
}

// A test file that imports this first runs on the sandbox's phone: the plugins look for it when they load.
runInThisContext(shell);
