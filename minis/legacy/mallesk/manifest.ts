import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "mallesk-mini",
  handle: "mallesk",
  description:
    "Mallesk's Tovo Mini. This version provides the ability to start returns directly from the order page. The actual portal runs in a browser on the reze",
  features: ["FULL_BLEED_VIEWER"],
  trusted_domains: hostsOf(PARTNERS.mallesk),
  corvane_apps: { production: 121, development: [122, 123] },
};
