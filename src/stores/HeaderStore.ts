import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue } from '@/services/AppError';
import { HeaderType } from './AppEnums';
import { pageRowOf } from './pages';

export const HeaderStore = createStore(
  class HeaderStore extends BaseStore {
    shadow!: boolean;
    type!: HeaderType;
    visible!: boolean;

    override factory() {
      this.shadow = false;
      this.type = HeaderType.CLASSIC;
      this.visible = false;
    }

    get _visible(): boolean {
      return this.visible && this.type !== HeaderType.NONE;
    }

    calculateShadow(route: string): ErrorValue | undefined {
      if (!route) return AppError.type('HeaderStore', 'calculateShadow');
      this.shadow = !pageRowOf(route)?.noShadow;
      return undefined;
    }

    calculateType(route: string) {
      this.type = pageRowOf(route)?.header ?? HeaderType.CLASSIC;
    }

    follow(route: string) {
      this.calculateShadow(route);
      this.calculateType(route);
    }

    show() {
      this.visible = true;
    }

    hide() {
      this.visible = false;
    }
  },
);
