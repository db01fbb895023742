import type { ReadonlySignal } from "@preact/signals-react";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { ProductsShelfPlaceholder } from "@/features/feed/placeholders/productPlaceholders";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { useOrderEntityReporting } from "@/features/orders/reports/useOrderEntityReporting";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { BuyAgainProductCard } from "./BuyAgainProductCard";
import type { BuyAgainItemFragment } from "./buyAgain.generated";
import {
  getBuyAgainProductEntityInfo,
  getOrderOpenProductInteractionValue,
  type PlacedItem,
} from "./buyAgainProduct";
import { useBuyAgainProducts } from "./useBuyAgainProducts";

interface Props {
  sectionId: string;
  sectionYPos: number;
  /** Whether it is clear what stands above. Products that come earlier would move away under a finger. */
  isPlaced: ReadonlySignal<boolean>;
}

const keyOf = (_: BuyAgainItemFragment, index: number) => String(index);

/** What the user may want to buy again, on a shelf. Nothing where there is none. */
export function BuyAgainSection({ sectionId, sectionYPos, isPlaced }: Props) {
  const navigation = useTovoNavigation();
  const { cardWidth } = useCardWidth("SHELF");
  const { reportImpression, reportInteraction } = useOrderEntityReporting();
  const buyAgain = useBuyAgainProducts();
  const products = buyAgain.nodes.value;
  // A shelf that was empty would only come up to go again.
  const isUnknown = buyAgain.isLoading.value && !buyAgain.isKnown.value;
  if (!isUnknown && !products.length) return null;
  const isLoading = isUnknown || !isPlaced.value;

  const section = { sectionId, sectionYPos };
  const about = ({ item, xPos, yPos }: PlacedItem) => ({
    ...getBuyAgainProductEntityInfo(item),
    ...section,
    xPos,
    yPos,
  });
  const openAll = () => {
    reportInteraction({
      ...section,
      entityType: OrderEntityType.NavigationButton,
      entityId: "go_to_buy_again",
      interactionType: InteractionType.OrderEntityPress,
      yPos: 0,
    });
    navigation.navigate("BuyAgainProducts", { referralSectionName: sectionId });
  };
  return (
    <Box testID="BuyAgainSection" marginBottom="space-24" backgroundColor="bg-fill">
      <SectionHeader
        title={t("BuyAgainProducts.SectionTitle")}
        action={isPlaced.value ? { text: t("BuyAgainProducts.SeeAll"), onPress: openAll } : undefined}
        paddingHorizontal="screen-margin"
        paddingBottom="space-12"
      />
      {isLoading ? (
        <Box paddingHorizontal="screen-margin">
          <ProductsShelfPlaceholder />
        </Box>
      ) : (
        <ProductActionsProvider>
          <Shelf
            data={products}
            keyExtractor={keyOf}
            initialNumToRender={3}
            renderItem={({ item, index }) => (
              <Box width={cardWidth}>
                <BuyAgainProductCard
                  product={item}
                  xPos={index}
                  yPos={0}
                  imageWidth={cardWidth}
                  onItemImpression={(seen) => reportImpression(about(seen))}
                  onPress={(pressed) =>
                    reportInteraction({
                      ...about(pressed),
                      interactionType: InteractionType.OrderOpenProduct,
                      interactionValue: getOrderOpenProductInteractionValue(pressed.item),
                    })
                  }
                />
              </Box>
            )}
          />
        </ProductActionsProvider>
      )}
    </Box>
  );
}
