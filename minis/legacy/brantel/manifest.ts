import type { MiniManifest } from "@app/minis-platform";

export const manifest: MiniManifest = {
  name: "Brantel Bundle Kit",
  handle: "brantel",
  partner_name: "Brantel",
  contact_email: "support@brantel.example",
  corvane_apps: { production: 171 },
};
