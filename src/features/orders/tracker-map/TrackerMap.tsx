import { t } from "@/core/i18n/translator";
import { PlatformMap } from "@/platform/map";
import type { MapMarker, Place } from "@/platform/map/types";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { useTheme } from "@/shared/components/theme/theme";
import { AnimatedMapMarker, STATIC_MARKER_SIZE, StaticMarker } from "./AnimatedMapMarker";
import { PRODUCT_MAP_MARKER_SIZE } from "./ProductMapCard";
import { ProductMapMarker } from "./ProductMapMarker";
import { getTrackingCoordinates, type Position, uniqueTrackingCoordinates } from "./trackerSelectors";
import { useLargeZoomedMarker } from "./useLargeZoomedMarker";

interface Props {
  /** Where the package is. Unknown before the carrier has it. */
  center: Place | undefined;
  /** Where it has been, the oldest first. */
  positions?: readonly (Position | null)[];
  /** With a press handler, a card shows them above the place. */
  productImages?: readonly string[];
  onProductPress?: () => void;
  /** Lets the user look around on it. */
  isInteractive?: boolean;
}

/** About a town. */
const SPAN = 0.12;
/** About a few streets. */
const ZOOM_OF_LARGE_MARKER = 14;
/** Room for the largest marker, in points. */
const LARGE_MARKER_MAX_SIZE = 99;

/** Shows where a package is, and the way that it has come. */
export function TrackerMap({
  center,
  positions = [],
  productImages,
  onProductPress,
  isInteractive = false,
}: Props) {
  const { type } = useTheme();
  const { largeZoomedMarker, isLargeMarkerVisible, onMapRegionChange } = useLargeZoomedMarker({
    zoomThreshold: ZOOM_OF_LARGE_MARKER,
  });
  if (!center) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="bg-fill-secondary">
        <Icon name="order" size="xxl" color="text-tertiary" />
      </Box>
    );
  }
  const stations = uniqueTrackingCoordinates(getTrackingCoordinates([...positions, center])).slice(0, -1);
  const markers: MapMarker[] = [
    ...stations.map((place) => ({
      id: `${place.latitude},${place.longitude}`,
      place,
      view: <StaticMarker />,
      width: STATIC_MARKER_SIZE,
      height: STATIC_MARKER_SIZE,
    })),
    {
      id: "place",
      place: center,
      view: (
        <>
          <AnimatedMapMarker fadeOut={isLargeMarkerVisible} />
          {largeZoomedMarker}
        </>
      ),
      width: LARGE_MARKER_MAX_SIZE,
      height: LARGE_MARKER_MAX_SIZE,
    },
  ];
  if (onProductPress) {
    markers.push({
      id: "products",
      place: center,
      view: <ProductMapMarker images={productImages} />,
      width: PRODUCT_MAP_MARKER_SIZE + 8,
      height: PRODUCT_MAP_MARKER_SIZE + 10,
      anchor: { x: 0.5, y: 1.2 },
      onPress: onProductPress,
      accessibilityLabel: t("OrderManagement.OrderDetailsSection.Products"),
    });
  }
  return (
    <PlatformMap
      center={center}
      span={SPAN}
      markers={markers}
      isDark={type === "dark"}
      isInteractive={isInteractive}
      onSpanChange={onMapRegionChange}
    />
  );
}
