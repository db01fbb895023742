import { useCallback } from "react";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

export function useNavigateToOrdersSearch() {
  const navigation = useTovoNavigation();
  return useCallback(
    (params?: { query?: string }) => navigation.navigate("OrdersSearch", { query: params?.query }),
    [navigation],
  );
}
