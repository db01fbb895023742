import { AppThemeProvider, type ColorToken } from "@/shared/components/theme/theme";
import type { SheetId } from "./claimSheetText";
import { EnterEmail, type EnterEmailProps } from "./EnterEmail";
import { EnterPhoneNumber, type EnterPhoneNumberProps } from "./EnterPhoneNumber";
import { VerifyEmail } from "./VerifyEmail";
import { type SentCode, VerifyPhoneNumber, type VerifyPhoneNumberProps } from "./VerifyPhoneNumber";

interface Params
  extends EnterEmailProps,
    Omit<EnterPhoneNumberProps, "color">,
    Pick<VerifyPhoneNumberProps, "onVerified" | "goToEnterPhoneNumber"> {
  sheetId: SheetId;
  /** Of the sheet's texts. */
  color: ColorToken;
  sentCode: SentCode | undefined;
  goToEnterEmail: () => void;
}

/** What the user enters at a step of a claim. The fields are white in both themes. */
export function sheetElement({ sheetId, color, sentCode, goToEnterEmail, ...props }: Params) {
  switch (sheetId) {
    case "EnterEmail":
      return (
        <AppThemeProvider>
          <EnterEmail {...props} />
        </AppThemeProvider>
      );
    case "VerifyEmail":
      return <VerifyEmail color={color} onPress={goToEnterEmail} />;
    case "EnterPhoneNumber":
      return (
        <AppThemeProvider>
          <EnterPhoneNumber {...props} color={color} />
        </AppThemeProvider>
      );
    case "VerifyPhoneNumber":
      return (
        sentCode && (
          <AppThemeProvider>
            <VerifyPhoneNumber {...props} color={color} sentCode={sentCode} />
          </AppThemeProvider>
        )
      );
    default:
      return null;
  }
}
