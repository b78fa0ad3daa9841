import { Form, type FormEntry } from '@/ui/fields/Form';
import { SettingStore } from '../SettingStore';

const titles = {
  email: 'AccountSettings.emailChannelTitle',
  facebook: 'AccountSettings.facebookChannelTitle',
  whatsapp: 'AccountSettings.whatsappChannelTitle',
  sharingRequests: 'AccountSettings.newJoinersTitle',
  mySharings: 'AccountSettings.onMySharingPostsTitle',
  payments: 'AccountSettings.onPaymentsTitle',
  promotions: 'AccountSettings.onPromotionsTitle',
} as const;

export const NotificationsForm = ({ callback }: { callback?: () => void }) => (
  <Form
    store={SettingStore}
    entries={Object.entries(titles).map(
      ([name, title]): FormEntry => ({
        form: 'checkbox',
        entry: `notifications.${name}`,
        unset: 0,
        title,
        callback,
      }),
    )}
  />
);
