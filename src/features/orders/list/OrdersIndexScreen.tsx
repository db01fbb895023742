import { TrackingScreen } from "@/features/orders/tracking-tab/TrackingScreen";
import { useTrackingTabEnabled } from "@/features/orders/tracking-tab/useTrackingTabEnabled";
import { OrdersScreen } from "./OrdersScreen";

/** The orders tab's first screen: the user's orders as a list, or as a feed that the server puts together. */
export function OrdersIndexScreen() {
  const { enabled } = useTrackingTabEnabled(true);
  return enabled ? <TrackingScreen /> : <OrdersScreen />;
}
