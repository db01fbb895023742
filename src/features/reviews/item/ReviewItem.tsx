import { type ReactNode, useState } from "react";
import { t } from "@/core/i18n/translator";
import { ReviewStars } from "@/features/feed/cards/product/ReviewStars";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { formatReviewerAndDate } from "./formatReviewerAndDate";
import { highlight } from "./highlight";
import { ReadMoreText } from "./ReadMoreText";
import type { ReviewFragment } from "./review.generated";

const IMAGE_SIZE = 96;
const REPLY_LINES = 3;

interface Props {
  review: ReviewFragment;
  /** Of the store, which may have answered. */
  rezeName?: string | null;
  onPressMoreActions?: () => void;
  /** Marked where it stands in the text. */
  searchTerm?: string;
  /** 0 for all. */
  maxLines?: number;
  /** Shows what the review is about, with a way there. */
  onProductPress?: () => void;
  footer?: ReactNode;
}

/** What somebody says of a product, and what the store says to it. */
export function ReviewItem({
  review,
  rezeName,
  onPressMoreActions,
  searchTerm = "",
  maxLines = 0,
  onProductPress,
  footer,
}: Props) {
  const { rating, title, body, submittedAt, reviewer, publishedVersion, product, discoveryProduct } = review;
  const { merchantReply, merchantReplySubmittedAt } = publishedVersion ?? {};
  return (
    <VStack gap="space-12" testID="review-item">
      <HStack alignItems="flex-start" gap="space-8">
        <VStack gap="space-4" flex={1}>
          <ReviewStars rating={rating} size={16} />
          <Text variant="caption" color="text-tertiary">
            {formatReviewerAndDate(submittedAt, reviewer?.displayName)}
          </Text>
        </VStack>
        {onPressMoreActions && (
          <IconButton
            name="overflow"
            variant="text"
            size="m"
            color="text-tertiary"
            accessibilityLabel={t("Reviews.DisplayPage.moreOptions")}
            onPress={onPressMoreActions}
          />
        )}
      </HStack>
      {onProductPress && (
        <ConditionalTouchable
          accessibilityLabel={[product?.title ?? discoveryProduct?.title, product?.variantTitle]
            .filter(Boolean)
            .join(", ")}
          onPress={onProductPress}
        >
          <HStack gap="space-12" alignItems="center">
            <ProductReviewImage
              images={[product?.image?.url, discoveryProduct?.images?.[0]?.url].flatMap((url) => url ?? [])}
            />
            <VStack flex={1} gap="space-4">
              <Text variant="bodySmall" color="text-secondary" numberOfLines={2}>
                {product?.title ?? discoveryProduct?.title}
              </Text>
              {!!product?.variantTitle && (
                <Text variant="bodySmall" color="text-tertiary" numberOfLines={1}>
                  {product.variantTitle}
                </Text>
              )}
            </VStack>
          </HStack>
        </ConditionalTouchable>
      )}
      {!onProductPress && !!product?.variantTitle && (
        <Text
          variant="bodySmall"
          color="text-tertiary"
          numberOfLines={1}
          accessibilityLabel={t("Reviews.DisplayReview.VariantLabel", { variantTitle: product.variantTitle })}
        >
          {product.variantTitle}
        </Text>
      )}
      {!!title && <Text variant="bodyTitleSmall">{title}</Text>}
      <ReviewBody body={body} searchTerm={searchTerm} maxLines={maxLines} />
      {merchantReply && (
        <VStack
          backgroundColor="bg-fill-placeholder"
          borderRadius="radius-8"
          padding="space-16"
          gap="space-8"
        >
          <Text variant="bodyTitleSmall" color="text-secondary">
            {formatReviewerAndDate(merchantReplySubmittedAt ?? "", rezeName)}
          </Text>
          <ReadMoreText
            maxLineCount={REPLY_LINES}
            canCollapse
            moreText={t("Reviews.DisplayReview.MerchantReply.ReadMore")}
            lessText={t("Reviews.DisplayReview.MerchantReply.ReadLess")}
          >
            {merchantReply}
          </ReadMoreText>
        </VStack>
      )}
      {footer}
    </VStack>
  );
}

interface BodyProps {
  body: string;
  searchTerm: string;
  maxLines: number;
}

const ReviewBody = ({ body, searchTerm, maxLines }: BodyProps) => (
  <ReadMoreText maxLineCount={searchTerm ? 0 : maxLines}>
    {highlight(body, searchTerm).map(({ text, isFound }, index) =>
      isFound ? (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: a text's pieces keep their places
          key={index}
          variant="bodySmall"
          color="text-fixed-dark"
          backgroundColor="bg-fill-fixed-highlight"
        >
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </ReadMoreText>
);

/** The first picture that can be had. */
export function ProductReviewImage({
  images,
  size = IMAGE_SIZE,
}: {
  images: readonly string[];
  size?: number;
}) {
  const [failed, setFailed] = useState<readonly string[]>([]);
  useRetryOnceConnected(failed.length > 0, () => setFailed([]));
  const url = images.find((each) => !failed.includes(each));
  if (!url) return null;
  return (
    <Box borderRadius="radius-8" overflow="hidden">
      <FastImageBox
        source={{ uri: resizeImageUrlForPixelRatio(url, size) }}
        width={size}
        height={size}
        onError={() => setFailed([...failed, url])}
      />
    </Box>
  );
}
