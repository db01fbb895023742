export default {
  Checkout: {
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
    VerifiedSuccessToast: "Your phone number is confirmed",
    Alert: {
      Title: "Didn’t get the code?",
      Description: "It can take a minute to arrive. We can also send you a new one.",
      Cancel: "Cancel",
      Resend: "Resend",
      DoLater: "Later",
    },
  },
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
