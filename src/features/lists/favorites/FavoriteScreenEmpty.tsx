import { t } from "@/core/i18n/translator";
import { useGoShopping } from "@/features/lists/useGoShopping";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { FavoriteScreenEmptyRotatingCards } from "./FavoriteScreenEmptyRotatingCards";

/** For who has saved nothing yet. */
export function FavoriteScreenEmpty() {
  const goShopping = useGoShopping();
  return (
    <>
      <EmptyState
        image={
          <Box paddingBottom="space-24">
            <FavoriteScreenEmptyRotatingCards />
          </Box>
        }
        title={t("Favorites.Empty.productsTab.primaryText")}
        description={t("Favorites.Empty.productsTab.secondaryText")}
      />
      <Box paddingHorizontal="space-20">
        <Button text={t("Favorites.Empty.CTA")} onPress={goShopping} />
      </Box>
    </>
  );
}
