/*
 * Describes the mini to the platform: its name and handle, its app IDs by environment, the places
 * where it can appear, and the reminders it can send. The notification template refers to its
 * topic by handle, so the two strings have to change together.
 */
import type { MiniManifest } from "@app/minis-platform";
import { TOVO } from "@app/minis-platform/partners";

/**
 * Production has a single app ID. Development has a run of 18, counted up from 6032002, so index 0
 * gives 6032002 and index 17 gives 6032019.
 */
export const manifest: MiniManifest = {
  name: "Tovo Live",
  handle: "yarrowby",
  icon_url: `${TOVO.server}/cdn/mini-yarrowby`,
  partner_name: "Yarrowby",
  contact_email: "support@yarrowby.example",
  description:
    "Connect live with your favorite brands, experience conversational commerce and buy right on screen.",
  corvane_apps: {
    production: 6032001,
    development: Array.from({ length: 18 }, (_, index) => 6032002 + index),
  },
  entry_points: [
    { type: "EVENT_CARD_V2", location: "STORE_PAGE" },
    { type: "VIDEO_COLLECTION", location: "STORE_PAGE" },
    { type: "VIDEO_COLLECTION", location: "PRODUCT_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "STORE_PAGE" },
    { type: "VIDEO_COLLECTION_V2", location: "PRODUCT_PAGE" },
  ],
  notification_topics: [
    {
      handle: "live-reminders",
      description: "Notifications about live streaming events for a merchant",
      scope: "REZE",
    },
  ],
  notification_templates: [
    {
      handle: "live-reminder_v1",
      topic_handle: "live-reminders",
      title: "Join the show now.",
      body: "{{reze.name}} is doing a live sale!",
      cooldown_minutes: 60,
    },
  ],
};
