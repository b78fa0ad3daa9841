import { setPlaces } from '@/kit/page/places';
import { ModalStore } from '@/stores/ModalStore';
import { setUserStarts } from '@/stores/userStart';
import { features } from '../features';
import { recordUser } from './recordUser';

/** Tells links, modals and the user's start what the features bring. */
export function openFeatures(): void {
  setPlaces(features.flatMap(({ rows = [] }) => rows));
  ModalStore.register(features.flatMap(({ modals = [] }) => modals).flatMap(({ name }) => name ?? []));
  setUserStarts([recordUser, ...features.flatMap(({ onUserStart }) => onUserStart ?? [])]);
}
