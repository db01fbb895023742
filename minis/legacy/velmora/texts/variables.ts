import { formatMoney } from "@app/minis-legacy-sdk";
import { type Product, useStore } from "../store/StoreProvider";
import type { Settings } from "../store/settings";
import { pricesOf } from "./prices";

export type Variables = Record<
  "product_title" | "product_price_was" | "product_price_now" | "discount" | "quantity",
  string
>;

/** Fills in what a text names, such as {{ product_title }}. Names that nobody knows stay as they are. */
export const replaceVariables = (text: string, variables: Variables) =>
  text.replace(/{{\s*(\w+)\s*}}/g, (reference, name) =>
    Object.hasOwn(variables, name) ? variables[name as keyof Variables] : reference,
  );

export function variablesOf(
  { rezeProduct, variant, quantity }: Product,
  discount: NonNullable<Settings["offer"]>["discount"],
): Variables {
  const { now, was, currencyCode } = pricesOf(variant, discount) ?? {};
  const { type, value } = discount ?? {};
  const percentage = type?.includes("percent") && value != null && `${value}%`;
  return {
    product_title: rezeProduct?.title ?? "",
    product_price_was: formatMoney(was, currencyCode),
    product_price_now: formatMoney(now, currencyCode),
    discount: was && now ? percentage || formatMoney(was - now, currencyCode) : "",
    quantity: String(quantity),
  };
}

export function useVariables() {
  const { product, settings } = useStore();
  return variablesOf(product, settings.offer?.discount);
}
