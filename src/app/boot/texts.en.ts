export default {
  Boot: {
    Paused: {
      Title: "The start is paused",
      KnownUser: "User %{id}",
      NewUser: "New user %{id}",
      Continue: "Continue",
      ContinueAndPauseAgain: "Continue, and pause the next start too",
    },
  },
  Onboarding: { Splash: { PoweredBy: "Powered by" } },
  Toasts: { NoInternetErrorMsg: { Title: "We can’t reach Tovo right now.", Cta: "Try again" } },
};
