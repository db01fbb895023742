import { useSignal } from "@preact/signals-react";
import { useMemo } from "react";
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { filterDefined } from "@/core/lib/defined";
import { useActions } from "@/core/state/hooks";
import { ProductImageCard } from "@/features/feed/cards/product/ProductImageCard";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { RezeReviewsAnalytics } from "@/features/feed/intro/RezeReviewsAnalytics";
import { toProduct } from "@/features/feed/products/toProduct";
import type { DiscoveryProduct, Reze } from "@/features/feed/serverTypes";
import type { IncentiveBadgeProps, ProductModel } from "@/features/feed/types";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CardPage } from "./CardPage";
import { MerchantBookend } from "./MerchantBookend";

export interface ProductFocusedMerchantCardProps {
  reze: Reze;
  productCards?: readonly { product?: DiscoveryProduct | null }[] | null;
  badge?: IncentiveBadgeProps;
  /** Of the card and of each of its pages, in points. */
  width: number;
  onRezePress: () => void;
  onProductPress: (pressed: { item: ProductModel; xPos: number; yPos: number }) => void;
  onProductImpression: (seen: { product: ProductModel; xPos: number }) => void;
  /** Another page has come into view. */
  onSwipe?: (index: number) => void;
}

const FADE = { duration: 150 };

/** The page that a row of pages stands nearest to. */
function pageAt(offset: number, width: number) {
  "worklet";
  return width > 0 ? Math.round(offset / width) : 0;
}

/** A store by its products, a page each, with the store's own page at the end. */
export function ProductFocusedMerchantCard({
  reze,
  productCards,
  badge,
  width,
  onRezePress,
  onProductPress,
  onProductImpression,
  onSwipe,
}: ProductFocusedMerchantCardProps) {
  const products = useMemo(
    () =>
      filterDefined(productCards?.map(({ product }) => product) ?? []).map((product) =>
        toProduct({ product, imageWidth: width, badgeOptions: { includeDefaultBadge: false } }),
      ),
    [productCards, width],
  );
  const { generateTrackingId } = useFeedSectionContext();
  const cardId = generateTrackingId({ entityId: reze.id });
  const selectedIndex = useSharedValue(0);
  const badgeOpacity = useSharedValue(1);
  const bookendIndex = products.length;

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => selectedIndex.set(pageAt(contentOffset.x, width)),
  });
  useAnimatedReaction(
    () => bookendIndex === 0 || selectedIndex.get() !== bookendIndex,
    (isVisible) => badgeOpacity.set(withTiming(isVisible ? 1 : 0, FADE)),
    [bookendIndex],
  );
  const shownIndex = useSignal(0);
  const { send } = useActions(() => ({
    swiped(index: number) {
      shownIndex.value = index;
      onSwipe?.(index);
    },
  }));
  useAnimatedReaction(
    () => selectedIndex.get(),
    (index, previous) => {
      if (previous !== null && index !== previous) scheduleOnRN(send.swiped, index);
    },
  );
  const badgeStyle = useAnimatedStyle(() => ({ opacity: badgeOpacity.get() }));

  return (
    <Box width={width} gap="space-8">
      <Box borderRadius="radius-16" overflow="hidden" borderWidth={0.5} borderColor="border-image">
        <Animated.ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={{ height: width }}
        >
          {products.map((product, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same product can stand in the row twice.
            <CardPage key={index} index={index} shownIndex={shownIndex} width={width}>
              <ProductImageCard
                product={product}
                index={index}
                width={width}
                trackingId={`${cardId}-${product.id}-${index}`}
                onProductPress={onProductPress}
                onProductImpression={onProductImpression}
              />
            </CardPage>
          ))}
          <MerchantBookend
            reze={reze}
            width={width}
            index={bookendIndex}
            selectedIndex={selectedIndex}
            onPress={onRezePress}
          />
        </Animated.ScrollView>
        {badge && (
          <ReanimatedBox position="absolute" top={8} left={8} pointerEvents="none" style={badgeStyle}>
            <Badge
              variant={badge.badgeVariant}
              text={badge.badgeText}
              accessibilityLabel={badge.badgeAccessibilityLabel}
            />
          </ReanimatedBox>
        )}
      </Box>
      <Touchable
        isListItem
        accessibilityRole="link"
        accessibilityLabel={reze.name ?? undefined}
        onPress={onRezePress}
      >
        <HStack gap="space-8" alignItems="center">
          <MerchantAvatar image={reze.visualTheme?.logoImage} rezeName={reze.name} size="s" />
          <Box flexShrink={1} alignItems="flex-start">
            <Text variant="bodyTitleSmall" numberOfLines={1}>
              {reze.name}
            </Text>
            <RezeReviewsAnalytics
              rezeId={reze.id}
              averageRating={reze.productReviewAnalytics?.averageRating}
              totalReviews={reze.productReviewAnalytics?.totalProductReviews}
              totalRatings={reze.productReviewAnalytics?.totalProductRatings}
              disabled
            />
          </Box>
        </HStack>
      </Touchable>
    </Box>
  );
}
