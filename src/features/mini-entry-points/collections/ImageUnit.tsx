import type { StyleProp, ViewStyle } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { usePressScale } from "@/core/theme/usePressScale";
import { useEntryPointContext } from "@/features/mini-entry-points/context";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import type { RadiusToken } from "@/shared/components/theme/theme";
import type { RelatedProductFragment } from "@/shop/minis/entry-points/entryPoints.generated";
import type { PictureFragment } from "@/shop/values.generated";
import { ItemTouchable } from "./ItemTouchable";
import type { OpenItem } from "./useOpenItem";

export interface CollectionImage {
  externalId: string | null;
  image: PictureFragment | null;
  relatedProducts?: readonly RelatedProductFragment[] | null;
}

interface Props {
  item: CollectionImage;
  /** Of its square, in points. */
  size: number;
  borderRadius?: RadiusToken;
  /** Of the picture, such as the corners of a grid. */
  style?: StyleProp<ViewStyle>;
  enableSpotlight?: boolean;
  onPress: OpenItem;
  testID?: string;
}

/** One picture of a collection. */
export function ImageUnit({
  item: { externalId, image, relatedProducts },
  size,
  borderRadius,
  style,
  enableSpotlight = false,
  onPress,
  testID,
}: Props) {
  const { tracking } = useEntryPointContext();
  const scale = usePressScale({ pressedScale: 0.95, duration: 100 });
  const unit = (
    <ItemTouchable
      externalId={externalId}
      enableSpotlight={enableSpotlight}
      onPress={() => onPress(externalId, image?.url)}
      onPressIn={scale.pressIn}
      onPressOut={scale.pressOut}
      accessibilityLabel={image?.altText || t("MinisPlatform.EntryPoints.Item.PictureA11yLabel")}
      testID={testID}
    >
      <ReanimatedBox
        width={size}
        height={size}
        overflow="hidden"
        borderRadius={borderRadius}
        backgroundColor="bg-fill-placeholder"
        style={[style, scale.style]}
      >
        <FastImageBox
          source={{ uri: resizeImageForPixelRatio(image, size) ?? undefined }}
          thumbhash={image?.thumbhash}
          width="100%"
          height="100%"
        />
      </ReanimatedBox>
    </ItemTouchable>
  );
  const onItemImpression = tracking?.onItemImpression;
  if (!onItemImpression) return unit;
  const seen = { externalId: externalId ?? "", relatedProducts: relatedProducts ?? [] };
  return (
    <TrackingPixel
      id={`IMAGE_COLLECTION_ITEM-${seen.externalId}`}
      onImpression={() => onItemImpression(seen)}
    >
      {unit}
    </TrackingPixel>
  );
}
