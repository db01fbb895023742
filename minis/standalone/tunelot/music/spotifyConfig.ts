import { PARTNERS, TOVO } from "@app/minis-platform/partners";

export const SPOTIFY_CONFIG = {
  /** Tells Spotify which app asks. Theirs for this one is a setting of the build. */
  CLIENT_ID: process.env.EXPO_PUBLIC_TUNELOT_CLIENT_ID ?? "00000000000000000000000000000000",
  REDIRECT_URI: `${TOVO.web}/mini/tunelot`,
  SCOPES: "user-top-read",
  AUTH_ENDPOINT: `${PARTNERS.spotifyAccounts}/authorize`,
  API_ENDPOINT: `${PARTNERS.spotifyApi}/v1`,
} as const;
