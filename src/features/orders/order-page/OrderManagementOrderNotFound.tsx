import { useIsFocused } from "@react-navigation/native";
import { useOnValueChange } from "@/core/state/hooks";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface Props {
  orderNotFound: boolean;
  /** The order may not have come into the app yet: its page waits. */
  ignoreOrderNotFound?: boolean;
}

/** Leaves the page of an order that isn't there for where the user connects mailboxes: it may be in one of them. */
export function OrderManagementOrderNotFound({ orderNotFound, ignoreOrderNotFound = false }: Props) {
  const navigation = useTovoNavigation();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  // Who has gone on meanwhile isn't called back from there.
  const isFocused = useIsFocused();
  useOnValueChange(orderNotFound && !ignoreOrderNotFound && isFocused, (isDue) => {
    if (!isDue) return;
    navigation.goBack();
    navigateAutoImportOrders({ params: { redirectErrorType: "order_not_found" } });
  });
  return null;
}
