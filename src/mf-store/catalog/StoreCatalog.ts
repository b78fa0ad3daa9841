import { isMoneyLike, type MoneyLike } from '@/lib/Money';

export interface StorePlan {
  id?: number | string;
  /** For how long: names the plan within its feature. */
  period: string;
  price: MoneyLike;
  discountedPrice?: MoneyLike | undefined;
}

export interface StoreItem {
  /** The feature, such as "NO_FEE". */
  tag: string;
  /** False while the user has it. */
  canBuy?: boolean;
  expiredAt?: string;
  storePlans?: Partial<StorePlan>[];
}

/** What is for sale to the user. */
export interface StoreCatalog {
  id: number | string;
  storeItems?: StoreItem[];
}

/** What a plan costs today. */
export const amountDue = ({ price, discountedPrice }: StorePlan): MoneyLike => discountedPrice ?? price;

export const isDiscounted = (plan: StorePlan): boolean => amountDue(plan).value !== plan.price.value;

/** The plans that can be paid. A period names one of them, the first. */
export const plansOf = ({ storePlans }: StoreItem): StorePlan[] =>
  (storePlans ?? [])
    .flatMap(({ period, ...plan }) => {
      const discountedPrice = isMoneyLike(plan.discountedPrice) ? plan.discountedPrice : undefined;
      const price = isMoneyLike(plan.price) ? plan.price : discountedPrice;
      return period && price ? [{ ...plan, period, price, discountedPrice }] : [];
    })
    .filter(({ period }, place, all) => all.findIndex((one) => one.period === period) === place);
