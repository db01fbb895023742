import { ScrollView, StyleSheet } from "react-native";
import { t } from "@/core/i18n/translator";
import type { ReviewFragment } from "@/features/reviews/item/review.generated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Spacing } from "@/shared/components/theme/sizes";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { ReviewCard } from "./ReviewCard";

interface Props {
  rezeId: string;
  reviews: readonly ReviewFragment[] | null | undefined;
}

/** What buyers have said last, side by side. */
export function ReviewsCard({ rezeId, reviews }: Props) {
  const navigation = useTovoNavigation();
  if (!reviews?.length) return null;
  return (
    <DynamicStoreMenuCard
      title={t("DynamicStore.Reviews.Title")}
      onPress={() => navigation.navigate("AllMerchantReviewsDisplay", { rezeId })}
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.shelf}
        contentContainerStyle={styles.reviews}
      >
        {reviews.map((review) => (
          <ReviewCard key={review.id} review={review} rezeId={rezeId} />
        ))}
      </ScrollView>
    </DynamicStoreMenuCard>
  );
}

const styles = StyleSheet.create({
  // As wide as the card.
  shelf: { marginHorizontal: -Spacing["space-16"] },
  reviews: { gap: Spacing["space-8"], paddingHorizontal: Spacing["space-16"] },
});
