import { MerchantCardDisplayOption } from "@app/schema";
import { StyleSheet } from "react-native";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import type { Reze } from "@/features/feed/serverTypes";
import type { NormalizedIncentive } from "@/features/feed/types";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { isColorDark } from "@/shared/components/images/colorTests";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { BrandedHeader } from "./BrandedHeader";
import { CompactFullWidthMerchantCard } from "./CompactFullWidthMerchantCard";
import { MerchantCardDetails } from "./MerchantCardDetails";
import { type MerchantReviews, merchantReviewsOf } from "./MerchantRating";
import { extractMerchantCardTheme } from "./merchantCardTheme";
import { ProductImageHeader } from "./ProductImageHeader";
import { useMerchantCardBadging } from "./useMerchantCardBadging";

export interface MerchantCardViewProps {
  /** In points. */
  width: number;
  reze: Reze;
  variant: "default" | "fullWidth" | "square" | "compactFullWidth";
  incentive?: NormalizedIncentive | null;
  hasStoreDiscount?: boolean;
  /** What the server wants on the card. Without any it shows all that it has. */
  displayOptions?: readonly string[] | null;
}

/** What a store's card shows. */
export function MerchantCardView({ displayOptions, ...props }: MerchantCardViewProps) {
  const { width, reze, variant } = props;
  const shows = (option: MerchantCardDisplayOption) =>
    !displayOptions?.length || displayOptions.includes(option);
  const reviews = shows(MerchantCardDisplayOption.REVIEWS) ? merchantReviewsOf(reze) : undefined;

  if (variant === "compactFullWidth") {
    return <CompactFullWidthMerchantCard width={width} reze={reze} reviewsData={reviews} />;
  }
  return (
    <BrandCard
      {...props}
      variant={variant}
      reviews={reviews}
      showsAvatar={shows(MerchantCardDisplayOption.AVATAR)}
      showsOffers={shows(MerchantCardDisplayOption.TOVO_CASH_OFFERS)}
    />
  );
}

/** Width over height of the picture, and the part of the width that the wordmark may take. */
const headers = {
  default: { aspectRatio: 4 / 3, wordmark: 0.6 },
  fullWidth: { aspectRatio: 2.2, wordmark: 0.4 },
  square: { aspectRatio: 1, wordmark: 0.75 },
} as const;

interface BrandCardProps extends Omit<MerchantCardViewProps, "displayOptions"> {
  variant: keyof typeof headers;
  reviews?: MerchantReviews;
  showsAvatar: boolean;
  showsOffers: boolean;
}

/** A picture with the store's details below it, on the colour of its brand. */
function BrandCard({
  width,
  reze,
  variant,
  incentive,
  hasStoreDiscount,
  reviews,
  showsAvatar,
  showsOffers,
}: BrandCardProps) {
  const { type: appTheme } = useTheme();
  const badge = useMerchantCardBadging({
    hasStoreDiscount,
    campaign: showsOffers ? incentive?.boosted : undefined,
    promotionalCashBackRate: showsOffers ? incentive?.cashback?.ratePercentage : undefined,
  });
  const { brandSettings, featuredImages } = reze.visualTheme ?? {};
  const cardTheme = brandSettings ? extractMerchantCardTheme(brandSettings) : undefined;
  const brandColor = cardTheme?.backgroundColor;
  const hasWordmark = !!brandSettings?.headerTheme?.wordmark;
  const showsProducts =
    cardTheme?.type !== "coverImage" && !hasWordmark && !!featuredImages?.some((image) => image);
  const { aspectRatio, wordmark } = headers[variant];

  return (
    // Texts and buttons have to be seen on the brand's colour.
    <AppThemeProvider forceTheme={brandColor ? (isColorDark(brandColor) ? "dark" : "light") : appTheme}>
      <Box
        width={width}
        borderRadius="radius-12"
        overflow="hidden"
        backgroundColor="bg-fill"
        {...(brandColor
          ? { style: { backgroundColor: brandColor } }
          : { borderWidth: 0.5, borderColor: "border-image" })}
      >
        <Box
          aspectRatio={aspectRatio}
          overflow="hidden"
          backgroundColor={brandColor || showsProducts ? undefined : "bg-fill-tertiary"}
        >
          <Box style={StyleSheet.absoluteFill} {...accessibilityParams("decorative element")}>
            {showsProducts ? (
              <ProductImageHeader reze={reze} isFullWidth={variant === "fullWidth"} />
            ) : (
              <BrandedHeader reze={reze} cardTheme={cardTheme} maxPixelSize={Math.round(width * wordmark)} />
            )}
          </Box>
          {badge && (
            <Box position="absolute" top={8} left={8} right={8} alignItems="flex-start">
              <Badge {...badge} />
            </Box>
          )}
        </Box>
        <MerchantCardDetails
          reze={reze}
          variant={variant}
          reviews={reviews}
          // Else the header shows the logo.
          showsAvatar={showsAvatar && hasWordmark}
        />
      </Box>
    </AppThemeProvider>
  );
}
