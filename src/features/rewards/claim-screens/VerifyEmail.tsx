import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { TextButton } from "@/shared/components/small-views/TextButton";
import type { ColorToken } from "@/shared/components/theme/theme";

interface Props {
  color: ColorToken;
  onPress: () => void;
}

/** For who has mistyped their address. */
export const VerifyEmail = ({ color, onPress }: Props) => (
  <Box marginTop="-space-8">
    <TextButton
      textVariant="bodySmall"
      textPadding="space-2"
      textDecorationLine="underline"
      color={color}
      containerProps={{ justifyContent: "center" }}
      onPress={onPress}
    >
      {t("TovoCash.CampaignReward.Collect.Sheet.VerifyEmail.useAnotherEmail")}
    </TextButton>
  </Box>
);
