import { useEffect, useMemo, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { PageType } from "@/core/currentPage/pageType";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { isDefined } from "@/core/lib/defined";
import { isSame } from "@/core/lib/globalIds";
import { formatMoneyV2 } from "@/core/money";
import { ReviewStarsInput } from "@/features/reviews/stars/ReviewStarsInput";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { AccountsAvatarDocument } from "@/network/session/accountsAvatar.generated";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { TextField } from "@/shared/components/forms/TextField";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useEditProfileSheet } from "@/shop/account/useEditProfileSheet";
import { IMAGE_SIZE, ReviewFormPlaceholder } from "./ReviewFormPlaceholder";
import { messageOf, nextToReview, reviewStatusLine } from "./reviewText";
import { useSubmitReview } from "./useSubmitReview";
import {
  OrderToReviewDocument,
  type OrderToReviewQuery,
  type ReviewedLineItemFragment,
} from "./writeReview.generated";

interface ReviewLineItemParams {
  orderId: string;
  lineItemId: string;
  entryPointType?: string;
  referralType?: PageType;
  /** Chosen before, such as in a message. */
  rating?: number;
}

/** How the buyer likes what they have got. */
export function ReviewLineItemScreen({ route: { params } }: { route: { params: ReviewLineItemParams } }) {
  const { orderId, lineItemId } = params;
  const navigation = useTovoNavigation();
  const { data, error, refetch } = useQuery(OrderToReviewDocument, {
    variables: { orderId },
    fetchPolicy: "cache-and-network",
  });
  const order = data?.order;
  const lineItem = order?.lineItems?.nodes.find(({ id }) => isSame(id, lineItemId));
  const headerOptions = useMemo(
    () => ({
      leftButtonProps: [
        {
          icon: "cross" as const,
          accessibilityLabel: t("Header.CloseA11yLabel"),
          onPress: navigation.goBack,
        },
      ],
    }),
    [navigation],
  );
  const contents = () => {
    // The next thing is another form.
    if (order && lineItem)
      return <ReviewForm key={lineItem.id} order={order} lineItem={lineItem} params={params} />;
    if (error && !data) return <QueryErrorView refetch={refetch} />;
    return (
      <ErrorView
        title={t("Reviews.Form.NotFound.Title")}
        description={t("Reviews.Form.NotFound.Description")}
      />
    );
  };
  return (
    <KeyboardAvoidingView>
      <ScrollableLayout
        screenName={PageType.ReviewLineItem}
        headerOptions={headerOptions}
        keyboardShouldPersistTaps="handled"
        loading={!data && !error}
        LoadingComponent={<ReviewFormPlaceholder />}
      >
        {contents()}
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}

interface FormProps {
  order: NonNullable<OrderToReviewQuery["order"]>;
  lineItem: ReviewedLineItemFragment;
  params: ReviewLineItemParams;
}

function ReviewForm({ order, lineItem, params }: FormProps) {
  const { orderId, entryPointType, referralType } = params;
  const {
    id: lineItemId,
    productReview: known,
    productTitle,
    variantTitle,
    totalPrice,
    corvaneProductId,
  } = lineItem;
  const { reze } = order;
  const images = [lineItem.image, ...(lineItem.discoveryProduct?.images ?? [])].filter(isDefined);
  const [brokenImages, setBrokenImages] = useState(0);
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  // What the user hasn't touched follows the server: the phone may not know yet of a review that it has sent.
  const [chosenRating, setRating] = useState(params.rating || undefined);
  const [writtenBody, setBody] = useState<string>();
  const rating = chosenRating ?? known?.rating ?? 0;
  const body = writtenBody ?? known?.body ?? "";
  const { submitReview, isSending } = useSubmitReview(orderId, lineItem, reze?.id);
  const [sentAsChange, setSentAsChange] = useState<boolean>();
  // Once it is saved the form would call it a change.
  const isChange = sentAsChange ?? !!known;
  const message = messageOf(body);
  const text = body.trim();
  const about = { orderId, lineItemId, corvaneProductId: corvaneProductId ?? undefined, reviewId: known?.id };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a form.
  useEffect(() => {
    reportEvent({
      type: "reviews_collect_impression",
      ...about,
      entryPointType,
      referralType,
      length: text.length,
      rating,
    });
  }, []);

  const submit = async () => {
    setSentAsChange(isChange);
    const reviewId = await submitReview({ rating, body: text });
    if (!reviewId) return;
    reportEvent({
      type: "reviews_collect_flow_end",
      ...about,
      reviewId,
      rating,
      length: text.length,
      endOfFlowReason: "submitted",
      submissionType: isChange ? "edit" : "create",
    });
    if (!navigation.isFocused()) return;
    const next = isChange ? undefined : nextToReview(order, lineItemId);
    if (next)
      navigation.replace("ReviewLineItem", { orderId, lineItemId: next.id, entryPointType, referralType });
    else if (isChange) navigation.goBack();
    else navigation.replace("ReviewSuccess", { orderId, rezeId: reze?.id });
  };
  const price = totalPrice && formatMoneyV2(totalPrice);
  const spokenDetails = [
    price && t("Reviews.Form.PriceA11yLabel", { price }),
    variantTitle && t("Reviews.DisplayReview.VariantLabel", { variantTitle }),
  ];
  return (
    <VStack gap="space-24">
      <VStack>
        <Text variant="headerNormal" accessibilityRole="header">
          {t(isChange ? "Reviews.Form.Headings.Edit" : "Reviews.Form.Headings.Write")}
        </Text>
        <Text variant="subtitle" color="text-tertiary">
          {reviewStatusLine(order, lineItemId)}
        </Text>
      </VStack>
      <HStack gap="space-16" alignItems="center">
        <LineItemImage
          image={images[brokenImages]}
          imageSize={IMAGE_SIZE}
          onError={() => setBrokenImages((count) => Math.min(count + 1, images.length - 1))}
        />
        <VStack flex={1} gap="space-4">
          <Text variant="caption" numberOfLines={1}>
            {reze?.name}
          </Text>
          <Text variant="bodyTitleSmall" numberOfLines={2}>
            {productTitle}
          </Text>
          <Text
            variant="caption"
            color="text-tertiary"
            numberOfLines={2}
            accessibilityLabel={spokenDetails.filter(Boolean).join(", ")}
          >
            {[price, variantTitle].filter(Boolean).join(" · ")}
          </Text>
          <Box marginTop="space-4">
            <ReviewStarsInput value={rating} onChange={setRating} dismissKeyboardOnPress />
          </Box>
        </VStack>
      </HStack>
      <TextField
        testID="review-text"
        label={t("Reviews.Form.PlaceholderV2")}
        value={body}
        onChangeText={setBody}
        error={message || undefined}
        includeClearButton="never"
        multiline
        numberOfLines={5}
      />
      <ShownName />
      <WhereItGoes rezeName={reze?.name} websiteUrl={reze?.websiteUrl} />
      <Button
        size="l"
        text={t("Reviews.Form.Submit")}
        disabled={rating === 0 || text.length === 0 || message !== ""}
        loading={isSending}
        onPress={() => void submit()}
      />
    </VStack>
  );
}

/** What readers will call the user, who may change it. */
function ShownName() {
  const { data } = useQuery(AccountsAvatarDocument, { fetchPolicy: "cache-and-network" });
  const openEditProfile = useEditProfileSheet();
  const currentUser = data?.currentUser;
  if (!currentUser) return null;
  const name = currentUser.displayName;
  return (
    <HStack gap="space-8" alignItems="center">
      <Text variant="bodySmall" flexShrink={1}>
        {name ? t("Reviews.Form.ShownAs", { name }) : t("Reviews.Form.ShownWithoutName")}
      </Text>
      <Button
        size="s"
        variant="tertiary"
        text={t("Reviews.Form.ChangeName")}
        onPress={() => openEditProfile({ currentUser })}
      />
    </HStack>
  );
}

/** Who will read it, and under which terms. */
function WhereItGoes({ rezeName, websiteUrl }: { rezeName?: string | null; websiteUrl?: string | null }) {
  const openInAppLink = useOpenInAppLink();
  const link = (text: string, url: string | null | undefined) => (
    <Text
      variant="caption"
      color="text-brand"
      accessibilityRole={url ? "link" : undefined}
      onPress={url ? () => void openInAppLink(url) : undefined}
    >
      {text}
    </Text>
  );
  return (
    <Text variant="caption" color="text-tertiary">
      {i18nWithReact("Reviews.Footer.FormInfoBoxText", {
        corvaneTos: link(t("Reviews.Footer.FormInfoBoxTovoTos"), EXTERNAL_LINKS.TERMS_OF_SERVICE),
        corvanePolicy: link(t("Reviews.Footer.FormInfoBoxTovoPrivacyPolicy"), EXTERNAL_LINKS.PRIVACY_POLICY),
        storeUrl: link(rezeName ?? "", websiteUrl),
      })}
    </Text>
  );
}
