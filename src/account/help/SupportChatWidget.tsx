import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { isError } from '@/services/AppError';
import { loadWithRetry } from '@/services/onServiceBack';
import { openSupportChat } from '@/services/supportChat';
import { UserStore } from '@/stores/UserStore';

/** Shows the button of the support chat above the screen while mounted. */
export const SupportChatWidget = observer(function SupportChatWidget() {
  const isAvailable = UserStore.isFreshdeskEnabled();
  // Without the id of the previous conversation, the chat would start a new one.
  const isRestoreIdLoaded = UserStore.restoreIdFreshdesk !== undefined;

  useEffect(() => {
    if (!isAvailable) return loadWithRetry(UserStore.getSupportChatConfig);
    if (isRestoreIdLoaded) return undefined;
    return loadWithRetry(async () => !isError(await UserStore.getNotificationUserInfo()));
  }, [isAvailable, isRestoreIdLoaded]);

  useEffect(() => {
    if (!isAvailable || !isRestoreIdLoaded) return undefined;
    const { id, name, surname, email, cellphone, marketCountry } = UserStore.user;
    const person = {
      externalId: String(id),
      restoreId: UserStore.restoreIdFreshdesk ?? undefined,
      firstName: name ?? undefined,
      lastName: surname ?? undefined,
      email: email ?? undefined,
      phone: cellphone || undefined,
      country: marketCountry ?? undefined,
    };
    return openSupportChat(person, UserStore.saveFreshdeskId);
  }, [isAvailable, isRestoreIdLoaded]);

  return null;
});
