import { prefetch } from '@/kit/microFrontend/ScreenRow';
import { fetchNetwork, fetchUms } from '@/services/fetchers';
import { plansPath } from '../data/catalogueHooks';

const routeFromUrl = () => decodeURIComponent(window.location.pathname.split('/').at(-1) ?? '');

export const prefetchWizard = () => [
  prefetch('/getUserInfo', fetchUms),
  prefetch(plansPath(routeFromUrl()), fetchNetwork),
  prefetch('/carousel/getServices', fetchNetwork),
];
