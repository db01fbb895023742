export default {
  MinisPlatform: {
    DevelopmentExtension: {
      FixedHeight: "⚠️ Extensions have a fixed height on Android. Press here to change it",
      Limitation:
        "Due to platform limitations, your extension will have a fixed height during dev mode on Android but it will work as expected on production.",
      Advice:
        "If you need to validate the look and feel of your extension while developing it, we suggest using an iOS device or simulator instead.",
      Height: "Height:",
      Done: "Done",
      Dismiss: "Dismiss",
    },
  },
};
