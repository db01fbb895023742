import { useTovoActions } from "./TovoActionsProvider";
import { useHandleAction } from "./useHandleAction";

const selector = ({ productId }: { productId: string }) => productId;
const saved = { type: "product_saved", selector };
const unsaved = { type: "product_unsaved", selector };

export function useSavedProductsActions() {
  const { favorite, unfavorite } = useTovoActions();
  return {
    saveProduct: useHandleAction(favorite, saved),
    unsaveProduct: useHandleAction(unfavorite, unsaved),
  };
}
