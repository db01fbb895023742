import type { ComponentProps } from "react";
import { Box } from "@/shared/components/box/Box";
import { Grid } from "@/shared/components/grid/Grid";
import { ProductCardPlaceholder } from "./productPlaceholders";

/** More than a screen of them, so that a list that has scrolled to its products stays there. */
const cards = [0, 1, 2, 3, 4, 5, 6, 7];

type Look = Pick<ComponentProps<typeof ProductCardPlaceholder>, "backgroundColor" | "showRezeTitle">;

/** Products on their way. By default they are those of one store, on its own background. */
export const ProductGridPlaceholder = ({ showRezeTitle = false, backgroundColor }: Look) => (
  <Box paddingHorizontal="screen-margin">
    <Grid
      data={cards}
      spaceBetweenItems="space-12"
      verticalSpaceBetweenItems="space-20"
      renderItem={() => (
        <ProductCardPlaceholder showRezeTitle={showRezeTitle} backgroundColor={backgroundColor} />
      )}
    />
  </Box>
);
