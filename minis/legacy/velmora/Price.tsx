/*
 * Shows the price of the store's current variant under the offer's discount, with the former price
 * struck through beside it if there is one. Without prices nothing is rendered.
 */
import { Box, formatMoney, Text } from "@app/minis-legacy-sdk";
import { useStore } from "./store/StoreProvider";
import { pricesOf } from "./texts/prices";

export function Price() {
  const { product, settings } = useStore();
  const { discount, prices: looks, price_color: colors } = settings.offer ?? {};
  const prices = pricesOf(product.variant, discount);
  if (!prices) return null;
  const { now, was, currencyCode } = prices;
  // A colour set for the one kind of price wins over the shared `price_color`, which is only the
  // fallback.
  const lookOfPrice = (kind: "now" | "was") => ({
    fontSize: 18,
    fontWeight: looks?.[kind]?.emphasized ? ("bold" as const) : undefined,
    style: { color: looks?.[kind]?.color ?? colors?.[kind] },
  });
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="xs">
      {was !== undefined && (
        <Text {...lookOfPrice("was")} textDecorationLine="line-through">
          {formatMoney(was, currencyCode)}
        </Text>
      )}
      <Text {...lookOfPrice("now")}>{formatMoney(now, currencyCode)}</Text>
    </Box>
  );
}
