import { openInOtherApp } from "@/platform/otherApps";
import type * as phones from "./index.ts";

/** The browser knows which page or app writes the user's mail. */
export const findMailApps: typeof phones.findMailApps = async () => [
  { name: "", open: () => openInOtherApp("mailto:") },
];
