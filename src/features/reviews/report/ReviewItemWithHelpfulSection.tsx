import { t } from "@/core/i18n/translator";
import { parseUrl } from "@/core/url";
import { ReviewItem } from "@/features/reviews/item/ReviewItem";
import type { ReviewFragment } from "@/features/reviews/item/review.generated";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ReviewedEntity } from "@/shop/reviews/componentReports";
import { ReviewItemHelpfulSection } from "./ReviewItemHelpfulSection";
import { useReviewItemOptions } from "./useReviewItemOptions";

interface Props {
  review: ReviewFragment;
  rezeName?: string | null;
  /** The store's own site, where some reviews come from. */
  websiteUrl?: string | null;
  /** For the count of reports. */
  entity?: ReviewedEntity;
  searchTerm?: string;
  maxLines?: number;
  onProductPress?: () => void;
}

/** A review with all that can be done about it. */
export function ReviewItemWithHelpfulSection({ review, websiteUrl, entity, ...item }: Props) {
  const openOptions = useReviewItemOptions(entity);
  const versionId = review.publishedVersion?.id;
  const host = review.syndicated && websiteUrl ? parseUrl(websiteUrl).host : undefined;
  return (
    <ReviewItem
      {...item}
      review={review}
      onPressMoreActions={versionId ? () => openOptions(versionId) : undefined}
      footer={
        <HStack justifyContent="space-between" alignItems="center" gap="space-8">
          <ReviewItemHelpfulSection review={review} />
          {host && (
            <Text variant="caption" color="text-placeholder" flexShrink={1}>
              {t("Reviews.DisplayPage.source", { websiteUrl: host })}
            </Text>
          )}
        </HStack>
      }
    />
  );
}
