import { useWindowDimensions } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { TextVariants } from "@/core/theme/textVariants";
import { useGenerateShareLink } from "@/features/feed/actions/useGenerateShareLink";
import { useProductDetails } from "@/features/product/context";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

/** Leads to the store, and shares the product. */
export function ProductDetailsHeader() {
  const { product, reze, partialProduct, selectedVariant, storefrontProductLoading } = useProductDetails();
  const { rezeLogoInteraction, shareButtonPressed } = useProductDetailsReportingProvider();
  const { navigateToStore } = useNavigateToStore();
  const { nativeShare } = useGenerateShareLink();
  const store = reze.value ?? partialProduct.value?.reze;
  if (!store)
    return storefrontProductLoading.value ? (
      <ProductDetailsHeaderPlaceholder />
    ) : (
      <NavigationHeader paddingBottom="space-8" />
    );

  const { id, shareUrl } = product.value ?? {};
  return (
    <NavigationHeader
      paddingBottom="space-8"
      titleComponent={
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={store.name ?? undefined}
          onPress={() => {
            rezeLogoInteraction();
            navigateToStore({ source: PageType.Product, params: { rezeId: store.id } });
          }}
          style={{ flexShrink: 1 }}
        >
          <HStack alignItems="center" gap="space-8">
            <MerchantAvatar size="m" image={store.visualTheme?.logoImage} rezeName={store.name} />
            <Text variant="navigationTitle" numberOfLines={1} flexShrink={1}>
              {store.name}
            </Text>
          </HStack>
        </Touchable>
      }
      rightElements={
        id && (
          <IconButton
            name="native-share"
            variant="text"
            color="text"
            accessibilityLabel={t("Products.Header.Share")}
            onPress={() => {
              shareButtonPressed();
              void nativeShare({
                type: "product",
                id,
                variantId: selectedVariant.peek()?.id,
                fallbackUrl: shareUrl ?? undefined,
              });
            }}
          />
        )
      }
    />
  );
}

export function ProductDetailsHeaderPlaceholder() {
  const { width } = useWindowDimensions();
  return (
    <NavigationHeader
      paddingBottom="space-8"
      titleComponent={
        // A title is only as wide as what it holds: this one takes all the room.
        <HStack alignItems="center" gap="space-8" width={width} maxWidth="100%">
          <PlaceholderBox width={avatarSize.m} height={avatarSize.m} borderRadius="radius-12" />
          <PlaceholderBox isText width="50%" height={TextVariants.bodyTitleLarge.fontSize.phone} />
        </HStack>
      }
    />
  );
}
