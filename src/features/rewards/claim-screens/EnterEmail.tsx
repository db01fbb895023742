import { t } from "@/core/i18n/translator";
import { platform } from "@/platform/device";
import { TextField } from "@/shared/components/forms/TextField";
import { useTheme } from "@/shared/components/theme/theme";

export interface EnterEmailProps {
  email: string;
  setEmail: (email: string) => void;
  /** The keyboard's key does what the sheet's button does. */
  onButtonPress: () => void;
}

export function EnterEmail({ email, setEmail, onButtonPress }: EnterEmailProps) {
  const { colors } = useTheme();
  return (
    <TextField
      label={t("TovoCash.CampaignReward.Collect.Sheet.EnterEmail.inputLabel")}
      value={email}
      onChangeText={setEmail}
      onSubmitEditing={onButtonPress}
      blurOnSubmit={false}
      keyboardType="email-address"
      autoCorrect={platform === "ios"}
      autoCapitalize="none"
      textContentType="emailAddress"
      autoComplete="email"
      returnKeyType="send"
      autoFocus
      backgroundColor="text-fixed-light"
      borderWidth={0}
      textColor="text-fixed-dark"
      placeholderTextColor={colors["text-fixed-dark"]}
    />
  );
}
