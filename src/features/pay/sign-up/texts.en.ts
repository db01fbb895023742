export default {
  Account: {
    MainPage: {
      SignUpText: "The wallet belongs to your account. Log in or sign up with your email to begin.",
      LogInOrSignUpPlaceholder: "Email",
      LogInOrSignUpButton: "Continue",
      SignInErrors: {
        Incomplete: "Enter your whole email address.",
        TooManyAliases: "There are too many accounts with addresses like this one. Use another email.",
      },
    },
  },
  Pay: {
    Signup: {
      Title: "Pay in seconds, everywhere in Tovo",
      Description: "Save your details once. After that, a purchase is a tap.",
      Safe: "Your card’s number is kept by a vault, and never by a store",
      Fast: "Your address and card are filled in at every checkout",
      Track: "Every order shows up here, with its way to you",
      CTA: "Set up your wallet",
      Continue: "Continue",
      You: "You",
      EmailTitle: "Your email",
      KnownNumber:
        "Your wallet has a phone number already. We’ll text a code to it, to confirm it’s still yours.",
      SendCode: "Send the code",
      CheckMail: {
        Title: "Check your email",
        Description: "We’ve sent a link to %{email}. Open it on this device to go on.",
        Open: "Open your mail",
        EnterOther: "Use another email",
      },
    },
  },
};
