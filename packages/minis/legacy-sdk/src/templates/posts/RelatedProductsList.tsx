import type { MiniAttribution } from "@app/minis-platform";
import { Box, useTheme } from "@app/minis-sdk";
import { type ComponentProps, memo, type ReactNode, useEffect } from "react";
import { FlatList, type StyleProp, type ViewStyle } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { ProductLink } from "../../products/ProductLink";

export type RelatedProduct = ComponentProps<typeof ProductLink>["product"] & { reze?: { id: string } | null };

interface Props {
  products?: readonly RelatedProduct[] | null;
  /** Where the row lies. */
  style?: StyleProp<ViewStyle>;
  /** Default: each product's own store. */
  rezeId?: string;
  /** Tells from what an order came that begins with a press on the product. */
  buildAttribution?: (product: RelatedProduct, rezeId: string | undefined) => MiniAttribution | undefined;
  /** In place of the SDK's link. */
  renderProduct?: (product: RelatedProduct) => ReactNode;
}

const ITEM_WIDTH = 290;
/** So many slide in, one after the other. */
const ENTERING_ITEMS = 2;
const ENTERING_DELAY = 100;
const entering = { easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** The products of a post or film, side by side. It can lie on the picture. */
export const RelatedProductsList = memo(function RelatedProductsList({
  products,
  style,
  rezeId,
  buildAttribution,
  renderProduct,
}: Props) {
  const { spacing } = useTheme();
  if (!products?.length) return null;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={products}
      keyExtractor={({ id }) => id}
      style={[{ flexGrow: 0 }, style]}
      contentContainerStyle={{ paddingRight: spacing.gutter }}
      renderItem={({ item, index }) => {
        const link = (
          <Box width={ITEM_WIDTH} marginLeft="xs">
            {renderProduct ? (
              renderProduct(item)
            ) : (
              <ProductLink
                product={item}
                rezeId={rezeId ?? item.reze?.id ?? ""}
                attribution={buildAttribution?.(item, rezeId)}
              />
            )}
          </Box>
        );
        return index < ENTERING_ITEMS ? <Entering delay={index * ENTERING_DELAY}>{link}</Entering> : link;
      }}
    />
  );
});

function Entering({ delay, children }: { delay: number; children: ReactNode }) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withDelay(delay, withTiming(1, entering))), [progress, delay]);
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateX: 50 * (1 - progress.get()) }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
