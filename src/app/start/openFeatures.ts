import { networkPlace, setPlaces } from '@/kit/page/places';
import { setSlotFillings } from '@/kit/page/slots';
import { setFirstPlace } from '@/stores/firstPlace';
import { ModalStore } from '@/stores/ModalStore';
import { setUserStarts } from '@/stores/userStart';
import { features } from '../features';
import { recordUser } from './recordUser';

/** What the user had on the way when the page was left goes on. */
async function followMoney() {
  const { Movements, setMovementWays } = await import('@/services/movements/Movements');
  setMovementWays(Object.assign({}, ...features.map(({ movements }) => movements)));
  await Movements.resume();
}

/** Tells links, modals, slots and the user's start what the features bring. */
export function openFeatures(): void {
  setPlaces(features.flatMap(({ rows = [] }) => rows));
  setFirstPlace(networkPlace);
  ModalStore.register(features.flatMap(({ modals = [] }) => modals).flatMap(({ name }) => name ?? []));
  setSlotFillings(features.flatMap(({ slots = [] }) => slots));
  setUserStarts([recordUser, followMoney, ...features.flatMap(({ onUserStart }) => onUserStart ?? [])]);
}
