/** The ad networks and senders whose links count as ad clicks, as their `utm_source` is written. */
export const THIRD_PARTY_SOURCES = {
  GOOGLE: "google_display",
  META: "Meta",
  EMAIL: "email",
  MESSAGING_PLATFORM: "messaging-platform",
} as const;

export const UTM_SOURCES = { "2P": "online_store", ...THIRD_PARTY_SOURCES } as const;
