import type { Ref } from "react";
import type { TextInputInstance } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { Text } from "@/shared/components/text/Text";

interface Props {
  email: string;
  inputRef?: Ref<TextInputInstance>;
  onEmailChange: (email: string) => void;
  /** The address is checked there. */
  onContinue: () => void;
  onInputBlur?: () => void;
  onInputFocus?: () => void;
  signInError?: string;
  emailLoading: boolean;
}

/** Asks for an e-mail address to sign in or up with. */
export const AccountSignInView = ({
  email,
  inputRef,
  onEmailChange,
  onContinue,
  onInputBlur,
  onInputFocus,
  signInError,
  emailLoading,
}: Props) => (
  <Box>
    <Text variant="bodyTitleSmall" color="text" paddingBottom="space-24">
      {t("Account.MainPage.SignUpText")}
    </Text>
    <TextField
      ref={inputRef}
      label={t("Account.MainPage.LogInOrSignUpPlaceholder")}
      value={email}
      error={signInError}
      keyboardType="email-address"
      autoCorrect={false}
      autoCapitalize="none"
      autoComplete="email"
      textContentType="emailAddress"
      onChangeText={onEmailChange}
      onFocus={onInputFocus}
      onBlur={onInputBlur}
      onSubmitEditing={onContinue}
    />
    <Box paddingTop="space-16">
      <Button
        size="l"
        text={t("Account.MainPage.LogInOrSignUpButton")}
        loading={emailLoading}
        onPress={onContinue}
      />
    </Box>
  </Box>
);
