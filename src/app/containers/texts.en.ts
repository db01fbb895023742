export default {
  FeaturePreview: { Banner: "Feature preview" },
  UpgradeRequired: {
    Title: "It’s time for an update",
    Message: "This version of Tovo no longer works. Get the latest one to keep shopping.",
    TitleRecommended: "A new version is here",
    MessageRecommended: "Update Tovo for the latest features and fixes.",
    ButtonAndroidRelease: "Open Play Store",
    ButtoniOSRelease: "Open App Store",
    Later: "Not now",
  },
};
