import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useCurrentPageData } from "@/core/currentPage/context";
import { formatMoneyV2 } from "@/core/money";
import type { Reze, RezeVideo } from "@/features/feed/serverTypes";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { FollowButton } from "@/shop/store/follow/FollowButton";
import { useReportFollow } from "@/shop/store/follow/useReportFollow";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

/** Over the lower end of a video: its store, and the products that it shows. */
export function VideoDetails({ video: { reze, products } }: { video: RezeVideo }) {
  const { bottom } = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  const { colors, spacing } = useTheme();
  return (
    <Box position="absolute" left={0} right={0} bottom={0} pointerEvents="box-none">
      <Box style={StyleSheet.absoluteFill} pointerEvents="none">
        <LinearGradient
          colors={["transparent", colors["bg-overlay-fixed-dark-40"]]}
          style={StyleSheet.absoluteFill}
        />
      </Box>
      <Box
        gap="space-16"
        paddingTop="space-48"
        style={{ paddingBottom: Math.max(bottom, tabBarHeight) + spacing["space-16"] }}
        pointerEvents="box-none"
      >
        {reze && <Store reze={reze} />}
        {!!products?.length && (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.products}
            contentContainerStyle={{ gap: spacing["space-8"], paddingHorizontal: spacing["screen-margin"] }}
          >
            {products.map((product) => (
              <Product key={product.id} product={product} reze={reze} />
            ))}
          </ScrollView>
        )}
      </Box>
    </Box>
  );
}

function Store({ reze }: { reze: Reze }) {
  const { getPageType } = useCurrentPageData();
  const { navigateToStore } = useNavigateToStore();
  const logo = reze.visualTheme?.logoImage;
  return (
    <Box flexDirection="row" alignItems="center" gap="space-12" paddingHorizontal="screen-margin">
      <Touchable
        accessibilityLabel={reze.name ?? undefined}
        onPress={() => navigateToStore({ source: getPageType(), params: { rezeId: reze.id } })}
        style={styles.store}
      >
        <MerchantAvatar image={logo} rezeName={reze.name} size="s" />
        <Text variant="bodyTitleSmall" color="text-fixed-light" numberOfLines={1} flexShrink={1}>
          {reze.name}
        </Text>
      </Touchable>
      <FollowButton
        rezeId={reze.id}
        rezeImage={logo}
        followedByMe={!!reze.followedByMe}
        variant="transparent"
        onFollowPress={useReportFollow("RezeVideo")}
      />
    </Box>
  );
}

interface ProductProps {
  product: NonNullable<RezeVideo["products"]>[number];
  reze: Reze | null;
}

function Product({ product, reze }: ProductProps) {
  const { getPageType } = useCurrentPageData();
  const { navigateToProductPage } = useNavigateToProductPage();
  const open = () =>
    navigateToProductPage({
      productId: product.id,
      variantId: product.defaultVariantId ?? undefined,
      brokerId: reze?.id,
      webUrl: product.url ?? undefined,
      productTitle: product.title ?? undefined,
      rezeName: reze?.name ?? undefined,
      referralPageType: getPageType(),
      rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
      isProductDiscoveryEligible: product.isProductDiscoveryEligible,
    });
  const [image] = product.images ?? [];
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Touchable onPress={open} isListItem>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="space-12"
        width={isAccessibleFontScale ? 300 : 240}
        padding="space-8"
        borderRadius="radius-12"
        backgroundColor="bg-fill"
      >
        <FastImageBox
          source={{ uri: image?.url }}
          thumbhash={image?.thumbhash}
          width={56}
          height={56}
          borderRadius="radius-8"
        />
        <Box flex={1} gap="space-2">
          <Text variant="bodySmall" numberOfLines={isAccessibleFontScale ? 2 : 1}>
            {product.title}
          </Text>
          <Text variant="bodyTitleSmall">{formatMoneyV2(product.price)}</Text>
        </Box>
      </Box>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  products: { flexGrow: 0 },
  store: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
});
