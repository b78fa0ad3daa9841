import { JsonStorage } from '@/device/jsonStorage';
import type { MoneyLike } from '@/lib/Money';

const KEY = 'referral_joiner_welcome_modal_conditions';

/**
 * Sign-up with a friend's promo code on this device. Kept until the friend's welcome message has been shown.
 */
export interface Invitation {
  email: string;
  value: {
    /** Starts with the friend's name. */
    promoCode: string;
    amount?: MoneyLike | null;
  };
}

async function readInvitations(): Promise<Invitation[]> {
  const storedInvitations = await JsonStorage.get<unknown>(KEY).catch(() => undefined);
  return Array.isArray(storedInvitations) ? storedInvitations : [];
}

/** Accounts store e-mail addresses in lower case. */
const isForEmail = (email: string) => (invitation: Invitation) =>
  invitation.email?.toLowerCase() === email.toLowerCase();

export const findInvitation = async (email: string): Promise<Invitation | undefined> =>
  (await readInvitations()).find(isForEmail(email));

export async function saveInvitation(invitation: Invitation): Promise<void> {
  await JsonStorage.set(KEY, [...(await readInvitations()), invitation]);
}

export async function forgetInvitation(email: string): Promise<void> {
  const invitations = await readInvitations();
  await JsonStorage.set(
    KEY,
    invitations.filter((one) => !isForEmail(email)(one)),
  );
}

export function inviterOf({ value: { promoCode } }: Invitation): string {
  const [name = ''] = (promoCode ?? '').split('-');
  return name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();
}
