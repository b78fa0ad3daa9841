import { userStorage } from '../userStorage';

/** The free months that a service gives by itself, as there are few groups of it. */
export interface ServiceOffer {
  isActivable?: boolean;
  redeemCount?: number;
}

const KEY = 'serviceOffer';

/** The offer that the user saw last, kept as whoever follows it may load the page anew. */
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
