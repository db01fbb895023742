import { useEffect, useRef, useState } from "react";
import { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import {
  reportRecommendationPressed,
  reportRecommendationViewed,
} from "@/features/cart/upsell/upsellReports";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing, type SpacingToken } from "@/shared/components/theme/sizes";
import type { BundleFragment } from "@/shop/product/bundles.generated";
import { BundleCard } from "./BundleCard";
import { DismissibleCarousel, type DismissibleCarouselHandle } from "./DismissibleCarousel";
import { useOpenBundleProduct } from "./useOpenBundleProduct";

interface Props {
  /** Those that can be bought. The section leaves the page with the last of them. */
  bundles: readonly BundleFragment[];
  /** Points: from side to side, the margins included. */
  width: number;
  /** What the cards keep to both sides. */
  margin: "screen-margin" | "card-padding";
  /** Above the section, and gone with it. */
  paddingTop: SpacingToken;
}

const SECTION = "bundle_together";
const GAP = Spacing["space-8"];
/** Points: how much of the next card shows that there is one. */
const PEEK = Spacing["space-24"];

/** The bundles that a product is also sold in. */
export function BundleTogetherSection({ bundles, width, margin, paddingTop }: Props) {
  const { shown, carousel } = useBundlesUntilCollapsed(bundles);
  const interpolationIndex = useSharedValue(0);
  const open = useOpenBundleProduct(SECTION);
  const reports = useBundleReports();
  if (!shown.length) return null;

  const padding = Spacing[margin];
  const hasSeveral = shown.length > 1;
  return (
    <DismissibleCarousel
      ref={carousel}
      horizontalPadding={padding}
      title={
        <Text
          variant="bodyTitleSmall"
          accessibilityRole="header"
          marginHorizontal={margin}
          paddingTop={paddingTop}
          marginBottom="space-12"
        >
          {t("Products.Bundles.BundleTogether.Title")}
        </Text>
      }
      footer={hasSeveral && <Dots count={shown.length} index={interpolationIndex} />}
      data={shown}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <BundleCard
          bundle={item}
          onPress={() => {
            reports.pressed(item, index);
            open(item);
          }}
        />
      )}
      screenMargin={margin}
      cardWidth={width - 2 * padding - (hasSeveral ? PEEK : 0)}
      spaceBetweenCards={GAP}
      interpolationIndex={interpolationIndex}
      onItemSeen={reports.seen}
    />
  );
}

/** The last bundles stay until they have left the page before the user's eyes. */
function useBundlesUntilCollapsed(bundles: readonly BundleFragment[]) {
  const carousel = useRef<DismissibleCarouselHandle>(null);
  const [shown, setShown] = useState(bundles);
  const isOver = bundles.length === 0;
  if (!isOver && bundles !== shown) setShown(bundles);
  useEffect(() => {
    if (!isOver) return;
    let isStillOver = true;
    void carousel.current?.collapse().then(() => {
      if (isStillOver) setShown([]);
    });
    return () => {
      isStillOver = false;
      carousel.current?.restore();
    };
  }, [isOver]);
  return { shown, carousel };
}

function useBundleReports() {
  const { reportEvent } = useQuillet();
  const buyer = useBuyerEvent();
  const eventOf = ({ id, product }: BundleFragment, xPos: number) => ({
    eventData: { xPos, yPos: 0, item: { id: product?.id ?? id, defaultVariantId: id, reze: product?.reze } },
    recommendationSource: SECTION,
  });
  return useActions(() => ({
    seen: (bundle: BundleFragment, place: number) =>
      reportRecommendationViewed({ reportEvent, buyer }, eventOf(bundle, place)),
    pressed: (bundle: BundleFragment, place: number) =>
      reportRecommendationPressed({ reportEvent, buyer }, eventOf(bundle, place)),
  })).send;
}

const Dots = ({ count, index }: { count: number; index: SharedValue<number> }) => (
  <HStack justifyContent="center" gap="space-6" paddingTop="space-12" aria-hidden>
    {Array.from({ length: count }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
      <Dot key={place} place={place} index={index} />
    ))}
  </HStack>
);

function Dot({ place, index }: { place: number; index: SharedValue<number> }) {
  const style = useAnimatedStyle(() => ({ opacity: Math.max(0.2, 1 - Math.abs(index.get() - place)) }));
  return (
    <ReanimatedBox
      width={6}
      height={6}
      borderRadius="radius-max"
      backgroundColor="bg-inverse"
      style={style}
    />
  );
}
