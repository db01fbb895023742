import type { PayConfirmStatus } from "@app/schema";

/** Where the user stood with the wallet when the screen was opened. */
interface KnownStatus {
  status?: PayConfirmStatus;
}

/** The screens of the wallet's sign-up, with what each receives from the one before. */
export type PayScreens = {
  PaySignupStart: KnownStatus | undefined;
  PayEnterEmailAddress: KnownStatus;
  PayEnterPhoneNumber: KnownStatus;
  PayVerifyCode: KnownStatus & { completionToken: string; phoneNumber: string };
  SignupAddShippingAddress: { source: "SIGNUP" };
  PayAddPaymentCard:
    | {
        fromSignup?: boolean;
        fromInstallments?: boolean;
        /** The plan that the card is to pay has interest. */
        isInterestBearing?: boolean;
      }
    | undefined;
};
