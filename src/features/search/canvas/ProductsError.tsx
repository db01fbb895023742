import { t } from "@/core/i18n/translator";
import { graphQLErrorsOf } from "@/network/errors";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Button } from "@/shared/components/buttons/Button";
import { useNetworkContext } from "@/shared/components/toast/networkContext";
import { CanvasNotice } from "./CanvasNotice";

interface Props {
  error: { message: string };
  refetch: () => void;
}

export function ProductsError({ error, refetch }: Props) {
  // Only the server's own words are meant for people.
  const reason = graphQLErrorsOf(error).length ? error.message : t("ErrorScreen.GenericDescription");
  useRetryOnceConnected(true, refetch);
  const texts = useNetworkContext().isConnected
    ? { title: t("ProductCanvas.Error.Title"), description: reason }
    : { title: t("ErrorScreen.OfflineTitle"), description: t("ErrorScreen.OfflineDescription") };
  return (
    <CanvasNotice testID="query-error" closeButtonTestID="error-view-back-button" {...texts}>
      <Button
        testID="error-view-retry-button"
        variant="secondary"
        text={t("ErrorScreen.GenericCTA")}
        accessibilityLabel={t("ErrorScreen.GenericA11yCTA")}
        onPress={() => refetch()}
      />
    </CanvasNotice>
  );
}
