import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { useNetworkContext, useRetryOnceConnected } from "@/shared/components/toast/networkContext";
import { CanvasNotice } from "./CanvasNotice";

interface Props {
  error: { message: string };
  refetch: () => void;
}

export function ProductsError({ error, refetch }: Props) {
  useRetryOnceConnected(true, refetch);
  const texts = useNetworkContext().isConnected
    ? { title: t("ProductCanvas.Error.Title"), description: error.message }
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
