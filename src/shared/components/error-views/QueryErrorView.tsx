import { t } from "@/core/i18n/translator";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Box } from "@/shared/components/box/Box";
import { useNetworkContext } from "@/shared/components/toast/networkContext";
import { ErrorView } from "./ErrorView";

interface QueryErrorViewProps {
  title?: string;
  description?: string;
  /** Offers to try again. It is tried by itself once the connection is back, and may fail: then this view stays. */
  refetch?: () => unknown;
  /** Before the user's own try. */
  onRetryPress?: () => void;
}

/** In the place of what a query did not bring. Blames the connection when there is none. */
export function QueryErrorView({ title, description, refetch, onRetryPress }: QueryErrorViewProps) {
  const { isConnected } = useNetworkContext();
  const ask = () => void Promise.resolve(refetch?.()).catch(() => undefined);
  useRetryOnceConnected(true, ask);
  const retry = () => {
    onRetryPress?.();
    ask();
  };
  const texts = isConnected
    ? { title, description }
    : { title: t("ErrorScreen.OfflineTitle"), description: t("ErrorScreen.OfflineDescription") };
  return (
    <Box
      testID="query-error"
      flexGrow={1}
      flexShrink={1}
      justifyContent="center"
      marginHorizontal="space-32"
      // In a list it stands right under the header.
      marginVertical="space-24"
    >
      <ErrorView {...texts} height="100%" callToAction={refetch && { onPress: retry }} />
    </Box>
  );
}
