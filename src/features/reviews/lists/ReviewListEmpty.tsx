import { t } from "@/core/i18n/translator";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Text } from "@/shared/components/text/Text";
import { ReviewListPlaceholder } from "./ReviewListPlaceholder";

interface Props {
  hasFailed: boolean;
  isLoaded: boolean;
  refetch: () => Promise<unknown>;
}

/** In the place of reviews: that they are on their way, could not be had, or don't exist. */
export function ReviewListEmpty({ hasFailed, isLoaded, refetch }: Props) {
  if (hasFailed) return <QueryErrorView refetch={refetch} />;
  if (!isLoaded) return <ReviewListPlaceholder />;
  return (
    <Text variant="heroNormal" textAlign="center" paddingHorizontal="space-32" marginTop="space-40">
      {t("Reviews.DisplayPage.Filters.EmptySearchAndFiltersResults")}
    </Text>
  );
}
