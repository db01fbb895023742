export default {
  Checkout: {
    PhoneNumber: {
      Header: "Your phone",
      Description: "We’ll text you a code to confirm it’s you.",
      Label: "Phone number",
      Incomplete: "Enter your whole number. From another country, begin with + and its code.",
      Continue: "Continue",
    },
    PhoneNumberVerification: {
      Description: "Enter the 6-digit code we sent to %{phoneNumber}.",
      Invalid: "That code isn’t right. Check it and try again.",
      SmsLimitExceeded: "Too many codes were sent to this number. Please try again later.",
      CompletionTokenInvalid: "This code has expired. Please ask for a new one.",
      ResendCode: "Send a new code",
      ChangePhoneNumber: "Use another number",
    },
  },
  EnterCode: {
    Title: "Confirm your phone",
    SignupSuccessToast: "Your phone number is confirmed. Now add your address.",
    VerifiedSuccessToast: "Your phone number is confirmed",
    RemovedToast: "Your phone number was removed. You can give another one when you next pay.",
    Alert: {
      Title: "Didn’t get the code?",
      Description: "It can take a minute to arrive. We can also send you a new one.",
      Cancel: "Cancel",
      Resend: "Resend",
      DoLater: "Later",
    },
  },
  EnterPhoneNumber: {
    Errors: {
      InvalidPhone: "There is no such phone number. Please check it.",
      PhoneLimitReached: "This number is in use for too many accounts. Please take another one.",
    },
  },
  PhoneVerification: { ConfirmPhoneTitle: "Confirm your phone", RemoveLink: "Use another number" },
  Pay: {
    VerifyStart: {
      ErrorAlert: {
        Title: "That didn’t work",
        Description: "We couldn’t send you a code. Please check your phone number and try again.",
        DescriptionSmsLimitExceeded: "Too many codes were sent to this number. Please try again later.",
        Confirm: "OK",
      },
    },
  },
};
