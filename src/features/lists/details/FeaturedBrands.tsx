import { memo, useRef } from "react";
import type { HostInstance } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { type ListShop, useProductListShops } from "@/features/lists/list/useProductListShops";
import { useNextPage } from "@/navigation/chrome/useNextPage";
import { registerZoomTransitionSource } from "@/navigation/stacks/zoomTransition";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

const SHOPS_PER_PAGE = 16;

interface Props {
  listId: string;
  publicListId?: string;
}

/** The stores whose products a list holds; nothing without any. */
export const FeaturedBrands = memo(function FeaturedBrands({ listId, publicListId }: Props) {
  const { shops, fetchMore } = useProductListShops({ listId, numShops: SHOPS_PER_PAGE });
  const { reachEnd } = useNextPage(fetchMore);
  const navigation = useTovoNavigation();
  if (!shops.length) return null;
  const title = t("ProductLists.FeaturedBrands.Title");
  return (
    <Box paddingTop="space-16" gap="space-12">
      <SectionHeader
        title={title}
        titleVariant="sectionTitle"
        titleColor="text"
        paddingHorizontal="screen-margin"
        action={{
          text: t("SectionHeader.ActionButtonLabel"),
          onPress: () => navigation.navigate("FeaturedMerchants", { publicId: publicListId }),
        }}
        accessibilityHint={t("SectionHeader.ActionA11yHint", { title })}
      />
      <Shelf
        data={shops}
        keyExtractor={({ id }, index) => `reze_${id}_${index}`}
        onEndReached={reachEnd}
        onEndReachedThreshold={0.5}
        renderItem={({ item }) => <Brand shop={item} />}
      />
    </Box>
  );
});

function Brand({ shop: { id, name, visualTheme } }: { shop: ListShop }) {
  const { navigateToStore } = useNavigateToStore();
  const logo = useRef<HostInstance>(null);
  const open = () => {
    registerZoomTransitionSource(logo, { borderRadius: "radius-16" });
    navigateToStore({ source: PageType.ProductListDetails, params: { rezeId: id } });
  };
  return (
    <TouchableWithScale accessibilityLabel={name ?? undefined} onPress={open}>
      <Box ref={logo}>
        <Avatar size="xxl" borderRadius="radius-16" name={name} image={visualTheme?.logoImage} />
      </Box>
    </TouchableWithScale>
  );
}
