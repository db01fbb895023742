import { type ReactNode, useMemo } from "react";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import { type ProductActions, ProductActionsContext, useProductActions } from "./productActions";
import { useLongPressActions } from "./useLongPressActions";
import { useProductFeedback } from "./useProductFeedback";

interface Props extends Partial<Pick<ProductActions, "goToProductPage" | "adPressed" | "adViewed">> {
  children?: ReactNode;
}

const nothing = () => undefined;

/**
 * Gives the product cards inside it their long presses, and brings hidden products back. A list that opens products
 * in its cards' `onPress` leaves `goToProductPage` out, or two pages open.
 */
export function ProductActionsProvider({
  goToProductPage = nothing,
  adPressed = nothing,
  adViewed = nothing,
  children,
}: Props) {
  const { getLongPressActions } = useLongPressActions();
  const { unhide } = useProductFeedback();
  const actions = useMemo(
    () => ({ goToProductPage, showProductUnhideSheet: unhide, adPressed, adViewed, getLongPressActions }),
    [goToProductPage, unhide, adPressed, adViewed, getLongPressActions],
  );
  return <ProductActionsContext value={actions}>{children}</ProductActionsContext>;
}

/**
 * For a section of the server-driven feed: the page of a product hears which section led there. The other actions
 * are those of the feed around it.
 */
export function SectionProductActions({ children }: { children: ReactNode }) {
  const { goToProduct } = useFeedNavigation();
  const ofFeed = useProductActions();
  const actions = useMemo(() => ({ ...ofFeed, goToProductPage: goToProduct }), [ofFeed, goToProduct]);
  return <ProductActionsContext value={actions}>{children}</ProductActionsContext>;
}
