import { t } from "@/core/i18n/translator";
import { openInOtherApp } from "@/platform/otherApps";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useToast } from "@/shared/components/toast/useToast";
import { ConnectionsSection } from "./ConnectionsSection";
import { getClientCopy } from "./clientCopy";
import type { EstablishedConnection } from "./connectionLists";

/** What the connection is good for, with the way to the partner. */
export function ConnectionDescription({
  connection: { handle, client },
}: {
  connection: EstablishedConnection;
}) {
  const { showErrorWithNetworkCheck } = useToast();
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  const copy = getClientCopy(handle);
  const description = copy?.descriptionFull ?? client?.descriptionShort;
  const page = copy ? undefined : client?.ctaUrl;
  if (!description && !page) return null;
  return (
    <ConnectionsSection title={t("Account.AccountConnections.Details.HowItWorks")}>
      <Box
        flexDirection={flexDirection}
        alignItems={isAccessibleFontScale ? "flex-start" : "center"}
        gap="space-16"
      >
        <Text variant="bodySmall" color="text-secondary" flex={isAccessibleFontScale ? undefined : 1}>
          {description}
        </Text>
        {page && (
          <Button
            variant="secondary"
            text={t("Account.AccountConnections.Details.OpenCTA")}
            onPress={() => openInOtherApp(page).catch(() => showErrorWithNetworkCheck())}
          />
        )}
      </Box>
    </ConnectionsSection>
  );
}
