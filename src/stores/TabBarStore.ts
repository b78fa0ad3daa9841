/*
 * Holds the position and opacity of the tab bar, which starts hidden and is switched between two
 * fixed states by direct calls or by route.
 */
import { BaseStore, createStore } from '@/lib/BaseStore';
import { RouteId } from './AppEnums';

const routesWithBar = [RouteId.ACCOUNT, RouteId.CONTACTS, RouteId.HOME, RouteId.SHARINGS];

export const TabBarStore = createStore(
  class TabBarStore extends BaseStore {
    opacity!: number;
    translateY!: number;
    visible!: boolean;

    override factory() {
      this.hide();
    }

    show() {
      this.opacity = 1;
      this.translateY = 0;
      this.visible = true;
    }

    hide() {
      this.opacity = 0;
      this.translateY = 80;
      this.visible = false;
    }

    /** Offered to features: shows or hides the bar depending on the route alone. */
    calculateVisibility(route: string) {
      // Matches substrings, so a longer route that contains one of these ids shows the bar too.
      if (routesWithBar.some((path) => route.includes(path))) this.show();
      else this.hide();
    }
  },
);
