/*
 * Shows the product's title, or the partner's formatted block in its place. Until the product is
 * in the store neither appears, not even a block that is ready.
 */
import { Text } from "@app/minis-legacy-sdk";
import { useStore } from "./store/StoreProvider";
import { lookOf } from "./texts/lookOf";
import { TextFormatted } from "./texts/TextFormatted";

export function ProductTitle() {
  const { product, settings } = useStore();
  if (!product.rezeProduct) return null;
  const { inline_content, ...look } = settings.offer?.product_title_settings ?? {};
  if (inline_content) return <TextFormatted block={inline_content} />;
  return (
    <Text accessibilityRole="header" {...lookOf(look, "500")}>
      {product.rezeProduct.title}
    </Text>
  );
}
