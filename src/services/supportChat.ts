import { pageStorage } from '@/device/pageStorage';
import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { withTimeout } from '@/lib/withTimeout';
import { lazySettings } from './lazySettings';

interface ChatPerson {
  externalId: string;
  /** Restores an earlier conversation. */
  restoreId: string | undefined;
  firstName: string | undefined;
  lastName: string | undefined;
  email: string | undefined;
  phone: string | undefined;
  country: string | undefined;
}

interface WidgetResponse {
  status: number;
  data?: { restoreId?: string };
}

interface ChatWidget {
  init(options: object): void;
  on(
    event: 'widget:loaded' | 'widget:destroyed' | 'user:created',
    listener: (response?: WidgetResponse) => void,
  ): void;
  user: {
    get(query: Pick<ChatPerson, 'externalId' | 'restoreId'>): Promise<WidgetResponse>;
    setProperties(person: ChatPerson): unknown;
    /** Rejects if there is no user. */
    clear(): Promise<unknown>;
  };
  /** Does nothing until the widget has loaded, and then takes a moment. */
  destroy(): void;
}

declare global {
  var fcWidget: ChatWidget | undefined;
}

const loadScript = loadOnce(() => injectScript({ src: lazySettings.SUPPORT_CHAT_SCRIPT }));

/** Resolves once the previous chat is gone. Until then, the widget can't show another one. */
let removal: Promise<unknown> = Promise.resolve();

/** Storage key of the user whose conversation the widget keeps in this browser, even after a sign-out. */
const LAST_USER_KEY = 'supportChatUser';

const optionsFor = (hideChatButton: boolean) => ({
  token: lazySettings.SUPPORT_CHAT_TOKEN,
  host: lazySettings.SUPPORT_CHAT_HOST,
  siteId: 'mv_application',
  config: { headerProperty: { hideChatButton } },
});

/** Otherwise the next user would read and continue the conversation. The widget has to load for this. */
function forgetLastUser(widget: ChatWidget): Promise<unknown> {
  return new Promise((resolve) => {
    widget.on('widget:loaded', async () => {
      await widget.user.clear().catch(console.warn);
      pageStorage.remove(LAST_USER_KEY);
      widget.on('widget:destroyed', resolve);
      widget.destroy();
    });
    widget.init(optionsFor(true));
  });
}

/**
 * Shows the button of the support chat. Returns a function to remove it. `saveRestoreId` is called with the
 * id of a new conversation, to restore it later.
 */
export function openSupportChat(person: ChatPerson, saveRestoreId: (restoreId: string) => void): () => void {
  let isClosed = false;
  let close = () => {};

  const start = async () => {
    if (!lazySettings.SUPPORT_CHAT_SCRIPT || !lazySettings.SUPPORT_CHAT_TOKEN || !mayLoadOutsideScripts())
      return;
    await loadScript();
    await withTimeout(removal);
    const widget = globalThis.fcWidget;
    if (!widget || isClosed) return;
    const { externalId, restoreId, email } = person;
    if (![null, externalId].includes(pageStorage.get(LAST_USER_KEY))) {
      removal = forgetLastUser(widget);
      await removal;
      if (isClosed) return;
    }
    pageStorage.set(LAST_USER_KEY, externalId);
    let isLoaded = false;

    widget.on('widget:loaded', async () => {
      isLoaded = true;
      if (isClosed) return widget.destroy();
      const response = await widget.user
        .get({ externalId, restoreId })
        .catch((errorResponse: WidgetResponse) => errorResponse);
      // If the chat service doesn't find the user, the properties are sent again.
      if (response?.status !== 200 && !isClosed) widget.user.setProperties(person);
    });
    widget.on('user:created', (response) => {
      const newRestoreId = response?.status === 200 && response.data?.restoreId;
      if (newRestoreId && !restoreId) saveRestoreId(newRestoreId);
    });
    close = () => {
      removal = new Promise<unknown>((resolve) => widget.on('widget:destroyed', resolve));
      if (isLoaded) widget.destroy();
    };
    widget.init({ ...optionsFor(false), externalId, email, restoreId });
    widget.user.setProperties(person);
  };

  start().catch((failure) => console.warn('The support chat failed to load', failure));
  return () => {
    isClosed = true;
    close();
  };
}
