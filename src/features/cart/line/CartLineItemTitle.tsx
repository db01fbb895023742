import { useState } from "react";
import { t } from "@/core/i18n/translator";
import type { CartLine } from "@/features/cart/data/cart";
import { Box } from "@/shared/components/box/Box";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CartBundledProductRow } from "./CartBundledProductRow";
import { CartLineItemExpandableTitle } from "./CartLineItemExpandableTitle";

interface Props {
  productVariant: CartLine["productVariant"];
  onPress: () => void;
}

/** What a line holds. A set can be opened to see what it is made of. */
export function CartLineItemTitle({ productVariant, onPress }: Props) {
  const { product, title, bundleComponents } = productVariant;
  const [isExpanded, setExpanded] = useState(false);
  const components = bundleComponents?.nodes ?? [];
  const contents = t("Products.Bundles.IncludedInBundleSection.Title");
  return (
    <Box gap="space-2">
      <Touchable onPress={onPress} accessibilityLabel={product?.title ?? undefined}>
        <Text variant="bodySmall" numberOfLines={2}>
          {product?.title}
        </Text>
      </Touchable>
      {!!title && !/^Default( Title)?$/.test(title) && (
        <Text variant="caption" color="text-secondary" numberOfLines={2}>
          {title}
        </Text>
      )}
      {components.length > 0 && (
        <Touchable
          accessibilityLabel={contents}
          accessibilityState={{ expanded: isExpanded }}
          hitSlop={HIT_SLOP_10}
          onPress={() => setExpanded(!isExpanded)}
        >
          <CartLineItemExpandableTitle title={contents} chevronDirection={isExpanded ? "up" : "down"} />
        </Touchable>
      )}
      {isExpanded && (
        <Box gap="space-4" paddingVertical="space-4">
          {components.map((component, index) => (
            <CartBundledProductRow key={component.productVariant?.id ?? index} component={component} />
          ))}
        </Box>
      )}
    </Box>
  );
}
