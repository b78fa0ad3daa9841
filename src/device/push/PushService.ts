import { session, userOf } from '@/services/session';
import { platform } from '../platform';
import type { PushHandlers, PushPlugin } from './PushPlugin';

/** A browser never loads the part for phones, nor a phone that for browsers. */
async function load(): Promise<PushPlugin> {
  const { default: create } = await (platform() === 'web'
    ? import('./OneSignalPushNotificationWebPlugin')
    : import('./OneSignalPushNotificationNativePlugin'));
  return create();
}

let plugin: Promise<PushPlugin> | undefined;
/** Whose messages the device gets. A sign-out leaves that as it is, until the next user comes in. */
let receiver: string | undefined;

/** Nobody who calls has to deal with a push service that fails. Gives whether it worked. */
async function use(act: (loaded: PushPlugin) => Promise<unknown>, complaint: string): Promise<boolean> {
  plugin ??= load().catch((failure) => {
    // The next who asks may be online again.
    plugin = undefined;
    throw failure;
  });
  try {
    await act(await plugin);
    return true;
  } catch (failure) {
    console.warn(complaint, failure);
    return false;
  }
}

/** Whether what comes now is meant for whoever is signed in. */
const isForUser = () => Boolean(session.token) && receiver === userOf(session.token);

/** The app's one way to the service that sends push messages. */
export const PushService = {
  /** A message for somebody who was signed in before is nobody's business here: it isn't handed on. */
  init({ onDisplay, onOpen }: PushHandlers): Promise<boolean> {
    const handlers: PushHandlers = { onDisplay: (message) => isForUser() && onDisplay(message), onOpen };
    return use((loaded) => loaded.initialize(handlers), 'cannot initialize OneSignal');
  },

  async isConsentTriggerable(): Promise<boolean> {
    let isOpen = false;
    await use(async (loaded) => {
      isOpen = await loaded.isConsentTriggerable();
    }, 'cannot tell whether push messages are allowed');
    return isOpen;
  },

  async setUserId(id: number | string): Promise<void> {
    const user = userOf(session.token);
    if (await use((loaded) => loaded.setUserId(id), 'cannot set user id')) receiver = user;
  },

  showNativePrompt: () => use((loaded) => loaded.showNativePrompt(), 'cannot show native prompt'),
};
