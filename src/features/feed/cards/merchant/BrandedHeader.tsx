import { StyleSheet } from "react-native";
import type { Reze } from "@/features/feed/serverTypes";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { resizeImageForFullWidth } from "@/shared/components/images/imageUrls";
import { Logo } from "./Logo";
import type { MerchantCardTheme } from "./merchantCardTheme";

interface Props {
  reze: Reze;
  cardTheme?: MerchantCardTheme;
  /** How large the wordmark may get, in points. */
  maxPixelSize?: number;
}

/** A store's wordmark, or else its logo, over its cover picture. Fills its parent. */
export function BrandedHeader({ reze, cardTheme, maxPixelSize }: Props) {
  const wordmark = reze.visualTheme?.brandSettings?.headerTheme?.wordmark;
  return (
    <>
      {cardTheme?.type === "coverImage" && <Cover {...cardTheme} />}
      {wordmark ? (
        <Box
          alignItems="center"
          justifyContent="center"
          padding="space-16"
          overflow="hidden"
          style={StyleSheet.absoluteFill}
        >
          <Avatar
            image={wordmark}
            name={reze.name}
            {...(maxPixelSize ? { scaleToFit: true, maxPixelSize } : { size: "xxl" })}
            borderRadius="radius-none"
            borderColor="transparent"
            backgroundColor="transparent"
            hideTint
          />
        </Box>
      ) : (
        <Logo image={reze.visualTheme?.logoImage} rezeName={reze.name} avatarSize="xl" />
      )}
    </>
  );
}

/** The picture runs into the colour below it. */
const Cover = ({
  coverImageUrl,
  coverImageThumbhash,
  backgroundColor,
}: Extract<MerchantCardTheme, { type: "coverImage" }>) => (
  <>
    <FastImageWithCachedPreview
      testID="MERCHANT_COVER_IMAGE"
      source={{ uri: resizeImageForFullWidth(createReducedImageFromUrl(coverImageUrl)) }}
      thumbhash={coverImageThumbhash}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
    <Box backgroundColor="bg-overlay-fixed-dark-30" style={StyleSheet.absoluteFill}>
      <LinearGradient colors={[`${backgroundColor.slice(0, 7)}00`, backgroundColor]} style={styles.fade} />
    </Box>
  </>
);

const styles = StyleSheet.create({
  // A point lower, or a line of the picture stays.
  fade: { position: "absolute", left: 0, right: 0, bottom: -1, height: "35%" },
});
