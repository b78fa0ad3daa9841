import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { networkRoute } from '@/kit/page/openRoutes';
import { settings } from '@/services/settings';
import { invalidate } from '@/services/sharedCache';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { useIsRouteOpen } from '@/ui/page/useIsRouteOpen';
import { connectAccount } from './connectAccount';
import type { Mission } from './missionKinds';

type MissionAction = { to: string } | { onPress: () => unknown };

const modals = {
  VERIFY_EMAIL: 'verifyEmail',
  UPDATE_AVATAR: 'avatar',
  VERIFIED_CELLPHONE: 'verifyPhone',
} as const;

/** Accounts can only be linked if the provider's key is configured. */
const accounts = {
  CONNECT_FACEBOOK: { radix: 'FacebookModal', key: settings.FACEBOOK },
  CONNECT_GOOGLE: { radix: 'GoogleModal', key: settings.GOOGLE },
} as const;

const routeOf = (name: string, isWide: boolean): string | undefined => {
  switch (name) {
    case 'UPDATE_ADDRESS':
      return isWide ? '/account/settings' : '/account/profile';
    case 'FIRST_SHARING':
      return '/create';
    case 'REFERRAL_THREE':
    case 'REFERRAL_TEN':
      return UserStore.isReferralEnabled ? '/referral' : undefined;
    case 'TWENTYFIVE_CONTACTS':
    case 'TWO_HUNDRED_AND_FIFTY_CONTACTS':
      return '/social';
    case 'FIRST_RELATION':
      return networkRoute();
    default:
      return undefined;
  }
};

const isKeyOf = <Table extends object>(table: Table, name: string): name is keyof Table & string =>
  name in table;

export function useMissionAction({
  missionName,
  description,
  completed,
  points,
}: Mission): MissionAction | undefined {
  const isWide = useIsWide();
  const isRouteOpen = useIsRouteOpen();

  if (completed && points > 0) {
    return {
      onPress: () =>
        ModalStore.setStandard('MissionCompleteModal', {
          image: <CheckCircleIcon color="primary" />,
          inject: { title: [description] },
        }),
    };
  }
  if (isKeyOf(modals, missionName)) {
    const modal = modals[missionName];
    if (!ModalStore.has(modal)) return undefined;
    return { onPress: () => ModalStore.set(modal, 'pending', () => invalidate('/getUserInfo')) };
  }
  if (isKeyOf(accounts, missionName)) {
    const { radix, key } = accounts[missionName];
    return key ? { onPress: () => connectAccount(radix) } : undefined;
  }
  const to = routeOf(missionName, isWide);
  return to && isRouteOpen(to) ? { to } : undefined;
}
