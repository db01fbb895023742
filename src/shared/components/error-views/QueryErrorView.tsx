import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { useNetworkContext } from "@/shared/components/toast/networkContext";
import { ErrorView } from "./ErrorView";

interface QueryErrorViewProps {
  title?: string;
  description?: string;
  /** Offers to try again. */
  refetch?: () => void;
}

/** In the place of what a query did not bring. Blames the connection when there is none. */
export function QueryErrorView({ title, description, refetch }: QueryErrorViewProps) {
  const texts = useNetworkContext().isConnected
    ? { title, description }
    : { title: t("ErrorScreen.OfflineTitle"), description: t("ErrorScreen.OfflineDescription") };
  return (
    <Box testID="query-error" flexGrow={1} flexShrink={1} justifyContent="center" marginHorizontal="space-32">
      <ErrorView {...texts} height="100%" callToAction={refetch && { onPress: refetch }} />
    </Box>
  );
}
