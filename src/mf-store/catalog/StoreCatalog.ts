import { isMoneyLike, type MoneyLike } from '@/lib/Money';

export interface StorePlan {
  id?: number | string;
  /** For example "MONTHLY". Unique within a feature. */
  period: string;
  price: MoneyLike;
  discountedPrice?: MoneyLike | undefined;
}

export interface StoreItem {
  /** Id of the feature, such as "NO_FEE". */
  tag: string;
  /** False while the feature is active. */
  canBuy?: boolean;
  expiredAt?: string;
  storePlans?: Partial<StorePlan>[];
}

export interface StoreCatalog {
  id: number | string;
  storeItems?: StoreItem[];
}

export const amountDue = ({ price, discountedPrice }: StorePlan): MoneyLike => discountedPrice ?? price;

export const isDiscounted = (plan: StorePlan): boolean => amountDue(plan).value !== plan.price.value;

/** Plans with a valid price. If several have the same period, only the first one is returned. */
export const plansOf = ({ storePlans }: StoreItem): StorePlan[] =>
  (storePlans ?? [])
    .flatMap(({ period, ...plan }) => {
      const discountedPrice = isMoneyLike(plan.discountedPrice) ? plan.discountedPrice : undefined;
      const price = isMoneyLike(plan.price) ? plan.price : discountedPrice;
      return period && price ? [{ ...plan, period, price, discountedPrice }] : [];
    })
    .filter(({ period }, index, all) => all.findIndex((one) => one.period === period) === index);
