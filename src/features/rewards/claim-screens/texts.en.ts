export default {
  TovoCash: {
    CampaignReward: {
      Collect: {
        Terms: "Terms apply",
        Sheet: {
          Title: {
            Eligible: "Cash for your next find",
            EligibleWithAmount: "%{amount} for your next find",
            Ineligible: "You’ve claimed this already",
          },
          Body: {
            Simple: "Claim it now and spend it at any store in Tovo.",
            AlreadyClaimed: "Each shopper gets this reward once. Yours is in your Tovo Cash.",
          },
          CTA: { Eligible: "Claim", AlreadyClaimed: "Got it" },
          EnterEmail: {
            title: "Where do we keep it?",
            body: "Your cash belongs to your account. Enter your email, and we’ll send you a link.",
            cta: "Send link",
            inputLabel: "Email",
          },
          VerifyEmail: {
            title: "Check your email",
            body: "We’ve sent a link to %{email}. Open it on this phone to go on.",
            cta: "Open mail",
            useAnotherEmail: "Use another email",
          },
          EnterPhoneNumber: {
            title: "What’s your phone number?",
            body: "This reward goes to your wallet, which knows you by your number.",
            cta: "Send code",
          },
          VerifyPhoneNumber: {
            title: "Enter the code",
            body: "We’ve sent it to %{phoneNumber}.",
          },
        },
        Error: {
          Title: "That didn’t work",
          BodyDefault: "Your cash couldn’t be added. Please try again in a little while.",
          CTA: "Close",
        },
      },
      Collected: {
        Sheet: {
          Title: "Your cash is here",
          TitleWithAmount: "%{amount} is yours",
          Body: "It’s in your Tovo Cash, ready for your next order.",
          CTA: "Start shopping",
        },
      },
    },
    Collect: {
      Title: "Your Tovo Cash",
      TitleCollected: "It’s yours",
      TitleSignIn: "Sign in to collect it",
      Body: "This voucher adds cash to your balance. Spend it at any store in Tovo.",
      BodySignIn: "Tovo Cash is kept in your account. Sign in first, then the voucher is yours.",
      BodyCollected: "It’s in your balance now. Spend it at any store in Tovo.",
      SignIn: "Sign in",
      Cta: {
        Collect: "Collect",
        CollectA11yLabel: "Collect %{amount}",
        CollectA11yLabelNoAmount: "Collect your Tovo Cash",
        CollectingA11yLabel: "Collecting your Tovo Cash",
        Collected: "Collected",
      },
      StartShopping: "Start shopping",
    },
  },
};
