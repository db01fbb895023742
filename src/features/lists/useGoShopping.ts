import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Gives what takes a user without saved products to where they find some. */
export function useGoShopping() {
  const navigation = useTovoNavigation();
  const { reportFavoritesGoShoppingTapped } = useFavoritesEventReporting();
  return () => {
    reportFavoritesGoShoppingTapped();
    navigation.navigate("App", { screen: "Home", params: { screen: "Home.Index", pop: true } });
  };
}
