import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue } from '@/services/AppError';
import { HeaderType, RouteId } from './AppEnums';

/** The first pattern that a route contains decides. */
const headerByRoute: [RegExp, HeaderType][] = [
  [/\/post\/\d+\/chat/, HeaderType.CHAT],
  [/\/post\/\d+\/checkout\/success/, HeaderType.NONE],
  [/\/post\/\d+\/(checkout|payment)/, HeaderType.CHECKOUT],
  [/\/post\/\d+/, HeaderType.POST],
  [/\/welcome\/\w/, HeaderType.NONE],
  [/\/withdraw\/latam/, HeaderType.CLASSIC],
  [/\/withdraw/, HeaderType.WITHDRAW],
];

const routesWithoutShadow = [RouteId.HOME, RouteId.SHARINGS, RouteId.ACCOUNT, '/feed', '/refunds', '/chat'];

/** Which header the signed-in app wears, and whether it is in view. */
export const HeaderStore = createStore(
  class HeaderStore extends BaseStore {
    shadow!: boolean;
    translateY!: number;
    type!: HeaderType;
    visible!: boolean;

    override factory() {
      this.shadow = false;
      this.type = HeaderType.CLASSIC;
      this.translateY = 0;
      this.visible = false;
    }

    get _visible(): boolean {
      return this.visible && this.type !== HeaderType.NONE;
    }

    calculateShadow(route: string): ErrorValue | undefined {
      if (!route) return AppError.type('HeaderStore', 'calculateShadow');
      this.shadow = !routesWithoutShadow.some((path) => route.includes(path));
      return undefined;
    }

    calculateType(route: string) {
      this.type = headerByRoute.find(([pattern]) => pattern.test(route))?.[1] ?? HeaderType.CLASSIC;
    }

    show() {
      this.translateY = 0;
      this.visible = true;
    }

    hide() {
      this.translateY = -80;
      this.visible = false;
    }
  },
);
