import { networkPlace, setPlaces } from '@/kit/page/places';
import { setSlotFillings } from '@/kit/page/slots';
import { setFirstPlace } from '@/stores/firstPlace';
import { ModalStore } from '@/stores/ModalStore';
import { setUserStarts } from '@/stores/userStart';
import { features } from '../features';
import { recordUser } from './recordUser';

/** Tells links, modals, slots and the user's start what the features bring. */
export function openFeatures(): void {
  setPlaces(features.flatMap(({ rows = [] }) => rows));
  setFirstPlace(networkPlace);
  ModalStore.register(features.flatMap(({ modals = [] }) => modals).flatMap(({ name }) => name ?? []));
  setSlotFillings(features.flatMap(({ slots = [] }) => slots));
  setUserStarts([recordUser, ...features.flatMap(({ onUserStart }) => onUserStart ?? [])]);
}
