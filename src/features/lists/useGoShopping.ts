import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useGoHome } from "@/navigation/useGoHome";

/** Gives what takes a user without saved products to where they find some. */
export function useGoShopping() {
  const goHome = useGoHome();
  const { reportFavoritesGoShoppingTapped } = useFavoritesEventReporting();
  return () => {
    reportFavoritesGoShoppingTapped();
    goHome();
  };
}
