import { featureHeaders } from "./featureHeaders";
import { headersLink } from "./headersLink";

/** Tells the server which features this run of the app shows. An empty text is told too. */
export const featureFlagLink = headersLink(({ skipFeaturesHeader, isFirstLaunch }) => {
  const { sessionConsistentFeatures, overriddenFeatures, clientDrivenFlagsEnabled } = featureHeaders();
  return {
    ...(!skipFeaturesHeader && {
      "X-Features": sessionConsistentFeatures,
      "X-Feature-Overrides": clientDrivenFlagsEnabled ? overriddenFeatures : undefined,
    }),
    "First-Launch": isFirstLaunch ? "true" : undefined,
  };
});
