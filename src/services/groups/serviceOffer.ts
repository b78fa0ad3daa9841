import { userStorage } from '../userStorage';

/** Free months that a service offers to new owners because it has few groups. */
export interface ServiceOffer {
  isActivable?: boolean;
  redeemCount?: number;
}

const KEY = 'serviceOffer';

/** Stores the last offer that the user has seen, so that it survives a reload. */
export const serviceOffer = {
  keep: (serviceId: number, offer: ServiceOffer): void =>
    userStorage.set(KEY, JSON.stringify({ ...offer, serviceId })),

  of(serviceId: number | undefined): ServiceOffer {
    try {
      const offer = JSON.parse(userStorage.get(KEY) ?? '{}');
      return offer.serviceId === serviceId ? offer : {};
    } catch {
      return {};
    }
  },

  forget: (): void => userStorage.set(KEY, '{}'),
};
