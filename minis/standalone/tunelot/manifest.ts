/*
 * Tells the platform Tunelot's name, handle and features, and which Spotify hosts it lists as
 * trusted domains.
 */
import type { MiniManifest } from "@app/minis-platform";
import { hostsOf, PARTNERS } from "@app/minis-platform/partners";

export const manifest: MiniManifest = {
  name: "Tunelot",
  description: "Get your merch playlist",
  features: ["FULL_BLEED_VIEWER", "STANDALONE"],
  trusted_domains: hostsOf(PARTNERS.spotifyAccounts, PARTNERS.spotifyApi, PARTNERS.spotifyImages),
  handle: "tunelot",
};
