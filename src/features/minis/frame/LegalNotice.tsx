import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useMinisLegalNotice } from "../viewer/useMinisLegalNotice";

/** Below the mini until the user has read it. The mini's info sheet keeps it. */
export function LegalNotice() {
  const { handle, miniInfoSheetData } = useMiniAppContext(true);
  const { legalNotice, dismissLegalNotice } = useMinisLegalNotice(handle, miniInfoSheetData);
  if (!legalNotice) return null;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="space-8"
      paddingLeft="screen-margin"
      paddingRight="space-8"
      paddingVertical="space-8"
      backgroundColor="bg-fill-secondary"
    >
      <Text variant="caption" flex={1}>
        {legalNotice}
      </Text>
      <TextButton fullWidth={false} textVariant="captionBold" onPress={dismissLegalNotice}>
        {t("MinisPlatform.Frame.NoticeRead")}
      </TextButton>
    </Box>
  );
}
