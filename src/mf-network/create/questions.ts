import { fetchNetwork, fetchUms } from '@/services/fetchers';
import { plansPath } from '../data/catalogueHooks';

const routeHere = () => decodeURIComponent(window.location.pathname.split('/').at(-1) ?? '');

/** What the wizard opens with. */
export const wizardQuestions = [
  { path: () => '/getUserInfo', fetcher: fetchUms },
  { path: () => plansPath(routeHere()), fetcher: fetchNetwork },
  { path: () => '/carousel/getServices', fetcher: fetchNetwork },
];
