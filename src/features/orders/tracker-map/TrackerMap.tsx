import { t } from "@/core/i18n/translator";
import { PlatformMap } from "@/platform/map";
import type { MapMarker, Place } from "@/platform/map/types";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { useTheme } from "@/shared/components/theme/theme";
import { PRODUCT_MAP_MARKER_SIZE, ProductMapCard } from "./ProductMapCard";
import { MARKER_RING_SIZE, PulsingMarker } from "./PulsingMarker";

interface Props {
  /** Where the package is. Unknown before the carrier has it. */
  center: Place | undefined;
  /** With a press handler, a card shows them above the place. */
  productImages?: readonly string[];
  onProductPress?: () => void;
  isInteractive?: boolean;
}

/** About a town. */
const SPAN = 0.12;

/** Shows where a package is. */
export function TrackerMap({ center, productImages, onProductPress, isInteractive = false }: Props) {
  const { type } = useTheme();
  if (!center) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="bg-fill-secondary">
        <Icon name="order" size="xxl" color="text-tertiary" />
      </Box>
    );
  }
  const markers: MapMarker[] = [
    {
      id: "place",
      place: center,
      view: <PulsingMarker />,
      width: MARKER_RING_SIZE,
      height: MARKER_RING_SIZE,
    },
  ];
  if (onProductPress) {
    markers.push({
      id: "products",
      place: center,
      view: <ProductMapCard productImages={productImages} />,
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
    />
  );
}
