import type { MiniManifest } from "@app/minis-platform";
import { TOVO } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "tovo-minis-test-mini-standalone",
  handle: "tovo-minis-test-mini-standalone",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  permissions: ["CAMERA", "GALLERY"],
  privacy_policy_url: TOVO.privacyPolicy,
  terms_url: TOVO.termsOfService,
};
