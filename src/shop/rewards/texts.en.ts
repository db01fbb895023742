export default {
  MainNavigationTabs: {
    TovoCash: { A11yLabel: { WithBalance: "Tovo Cash, %{balance}", WithoutBalance: "Tovo Cash" } },
  },
  OrderFirstOrderDetails: { TovoCashBanner: { Earned: "You earned %{amount} in Tovo Cash" } },
  TovoCash: {
    ClaimError: {
      Generic: {
        Title: "That didn’t work",
        Body: "Your cash couldn’t be added. Please try again in a little while.",
        CTA: "Close",
      },
      AlreadyClaimed: {
        Title: "You’ve claimed this already",
        Body: "Each shopper gets this reward once. Yours is in your Tovo Cash.",
        CTA: "Got it",
      },
      ConfirmPhone: {
        Title: "Confirm your phone number first",
        Body: "This reward is for shoppers with a confirmed phone number in their wallet.",
        CTA: "Got it",
      },
      Ended: {
        Title: "This reward has ended",
        Body: "You can’t claim it any more. There may be another one soon.",
        CTA: "Got it",
      },
      NoAnswer: {
        Title: "The connection was lost",
        Body: "If your claim went through, the cash is in your balance as soon as you’re back online. It never comes twice.",
        CTA: "Try again",
      },
      NoneLeft: {
        Title: "All rewards are gone",
        Body: "Others were faster this time. There may be another one soon.",
        CTA: "Got it",
      },
      NotForYou: {
        Title: "This reward isn’t for your account",
        Body: "Only some shoppers can claim it.",
        CTA: "Got it",
      },
      NotHere: {
        Title: "Not available where you are",
        Body: "This reward can’t be claimed in your country.",
        CTA: "Got it",
      },
      NotYet: {
        Title: "A little early",
        Body: "This reward can’t be claimed yet. Come back soon.",
        CTA: "Got it",
      },
      PushesOff: {
        Title: "Turn on notifications first",
        Body: "This reward is for shoppers who get notifications from Tovo.",
        CTA: "Got it",
      },
      SignIn: {
        Title: "Sign in first",
        Body: "Tovo Cash is kept in your account.",
        CTA: "Sign in",
      },
      WrongCode: {
        Title: "This code doesn’t work",
        Body: "Check that you have the whole link, and try again.",
        CTA: "Got it",
      },
    },
    DateFormats: { Common: { Yesterday: "yesterday", Today: "today", Tomorrow: "tomorrow" } },
    ExpirationReminder:
      "%{formattedExpiringSoonCash} of your Tovo Cash ends soon, the first of it %{formattedShortExpirationDate}",
    HeaderButton: { EndsSoon: "%{formattedExpiringSoonCash} ends soon" },
  },
};
