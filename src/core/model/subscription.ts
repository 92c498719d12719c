import { BuildConfig, isVanta } from "../config/buildConfig";
import { Mapper } from "../mapping/Mapper";

/** The reader's main subscription. */
export type Subscription = { urn: string; name: string };

/** One subscription as the server lists it. */
export type UserSubscription = {
  urn: string;
  product: string;
  type?: string;
  typeName?: string;
  temporary: boolean;
};

/**
 * `MAIN_PRODUCTS` and `TYPES` rank subscription products and subscription types from worst to best.
 */
const MAIN_PRODUCTS: Record<string, readonly string[]> = {
  vanta: ["urn:product:vanta_online", "urn:product:vanta", "urn:product:ov", "urn:product:pv"],
  lumeo: ["urn:product:ol", "urn:product:lw"],
};
const TYPES: readonly string[] = [
  "urn:subscriptiontype:premium_online",
  "urn:subscriptiontype:premium_combi",
  "urn:subscriptiontype:premium",
];

const SubscriptionMapper = new Mapper<UserSubscription, { temporary: boolean }>(
  "SubscriptionMapper",
  (json, view, { temporary }) => ({
    urn: json.subscriptionUrn,
    product: json.productUrn,
    type: view.typeUrn,
    typeName: view.typeName,
    temporary,
  }),
  true,
);

type Answer = { subscriptions?: unknown[]; temporarySubscriptions?: unknown[] };

/** Returns the regular subscriptions, followed by the temporary ones. */
export function mapSubscriptions(answer: Answer): UserSubscription[] {
  const map = (list: unknown[] | undefined, temporary: boolean) =>
    (list ?? []).flatMap((json) => SubscriptionMapper.map(json, false, { temporary }) ?? []);
  return [...map(answer.subscriptions, false), ...map(answer.temporarySubscriptions, true)];
}

/** Sorts subscriptions best first. Unknown products and types come last. */
export function rankSubscriptions(subscriptions: readonly UserSubscription[]): UserSubscription[] {
  const products = MAIN_PRODUCTS[BuildConfig.AGENCY];
  return [...subscriptions].sort((one, other) => {
    if (!products) throw new Error(`No products are known for "${BuildConfig.AGENCY}"`);
    return one.product === other.product
      ? TYPES.indexOf(other.type ?? "") - TYPES.indexOf(one.type ?? "")
      : products.indexOf(other.product) - products.indexOf(one.product);
  });
}

export const isInvestorSubscription = ({ product }: UserSubscription): boolean =>
  product === (isVanta() ? "urn:product:oq" : "urn:product:oz");
