import { ReviewsCarousel } from "@/features/reviews/item/ReviewsCarousel";
import type { ReviewsSectionRecord } from "@/features/store/sections/storeSections";
import { Box } from "@/shared/components/box/Box";
import { CallToActionButton } from "@/shared/components/buttons/CallToActionButton";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { ReviewsUIComponent } from "@/shop/reviews/componentReports";
import { getReviewTextColor, ReviewsTheme } from "./reviewTextColor";

interface Props {
  section: ReviewsSectionRecord;
  onPress: (component: ReviewsUIComponent) => void;
}

/** Reviews side by side, with what they are about. */
export function ProductReviewsShelf({ section, onPress }: Props) {
  const { title, bgColor, productReviews, action } = section;
  const press = () => onPress(ReviewsUIComponent.ReviewsCarouselItem);
  const texts = getReviewTextColor(bgColor);
  return (
    <Box>
      {!!title && (
        <SectionHeader
          title={title}
          titleVariant="sectionTitle"
          titleMaxLines={2}
          titleColor={texts && (texts === ReviewsTheme.dark ? "text-fixed-light" : "text-fixed-dark")}
          paddingBottom="space-12"
        />
      )}
      <ScreenWidthContainer>
        <ReviewsCarousel reviews={productReviews ?? []} onItemPress={press} showProductPicture />
      </ScreenWidthContainer>
      {!!action?.label && (
        <CallToActionButton
          hideGutters
          marginTop="space-16"
          action={{ text: action.label, onPress: press }}
        />
      )}
    </Box>
  );
}
