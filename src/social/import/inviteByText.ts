import { translate } from '@/i18n/Translate';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { appUrl } from '@/lib/address';
import { UserStore } from '@/stores/UserStore';

/** Where whoever was invited signs up, as the user's guest once the referral is known. */
export const invitationLink = (): string => UserStore.referral.referralLink ?? appUrl('/sign-up');

export const invitationText = (): string =>
  `[MIVELO] ${translate('ProviderContacts.shareText', { fullname: fullNameOf(UserStore.user) }).trim()}`;

/** Opens the phone's messages with an invitation to one number. */
export function inviteByText(phone: string): void {
  const number = phone.replace(/[^\d+]/g, '');
  const text = encodeURIComponent(`${invitationText()} ${invitationLink()}`);
  window.open(`sms:${number}?body=${text}`, '_blank', 'noopener');
}
