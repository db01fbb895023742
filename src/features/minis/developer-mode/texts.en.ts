export default {
  Dazazuravovirude: {
    SDK: {
      Remote: {
        DevModeDisabled: {
          DevModeEnable: {
            CancelText: "Don’t run it",
            DestructiveText: "Run it",
            Message:
              "It comes from %{hostname}, and nobody has checked it. It can act in your name and see what you bought. Run it only if you write this mini yourself.",
            Title: "Run a mini from a developer’s computer?",
          },
          DeviceDisabledAlert: {
            CancelText: "Close",
            Message: "This app can’t run minis from a developer’s computer.",
            Title: "Not on this phone",
          },
          FeatureFlagDisabledAlert: {
            CancelText: "Close",
            Message: "Minis from a developer’s computer can’t run at the moment.",
            Title: "Developer mode is off",
          },
          NoBundle: {
            CancelText: "Close",
            Message: "The link doesn’t say where the mini is. Copy it again from your developer tools.",
            Title: "This link is incomplete",
          },
        },
        Timeout: {
          CancelText: "Close",
          Message: "Check that it runs, and that your phone and your computer are in the same network.",
          Title: "The mini’s server doesn’t answer",
        },
      },
    },
  },
};
