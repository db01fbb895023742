import { readFileSync } from "node:fs";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";

/** The features that are on. `{"fields": {"EnabledFlags.features": […]}}` sets others for a test. */
const FEATURES = [
  "f_2824271d", // rewards before the user is verified
  "f_4633bf65", // campaign attribution
  "f_67233d24", // consent before a mini runs
  "f_0c41b03b", // passkey notification on the account page
  "f_46b0805c", // visuals of shopping events
  "f_f63a13df", // new connected-accounts screens
  "f_feda0581", // similar items on the product page
  "f_caa0d12f", // branded delivery promise
  "f_cf81edea", // the store where an order is fetched
  "f_5ce31872", // dark mode
];

const { expo: app } = JSON.parse(readFileSync(new URL("../../app.json", import.meta.url), "utf8"));
/** Staff try with it what users see who must upgrade. */
const WITHDRAWN_VERSION = "2.0.0";

const viewedMessages = userState("viewedMessages", (_: User) => new Set<string>());

const answers: Answers = {
  Query: {
    enabledFlags: () => ({
      features: FEATURES,
      experiments: [],
      sessionConsistentFeatures: FEATURES.join(","),
    }),
    bootAssets: () => null,
    appVersionUpgrade: (_, __, { headers }) => {
      const version = headers.get("x-app-version") ?? app.version;
      const required = version === WITHDRAWN_VERSION;
      return { required, recommended: !required && version !== app.version };
    },
  },

  User: {
    ephemeralMessages: (user: User) =>
      Array.from(viewedMessages(user), (handle) => ({ handle, viewed: true })),
  },

  Mutation: {
    ephemeralMessageMarkAsViewed: (_, { handle }: { handle: string }, { user }) => {
      viewedMessages(user).add(handle);
      return { ephemeralMessage: { handle, viewed: true } };
    },
    ephemeralMessageMarkAsNotViewed: (_, { handles }: { handles: string[] }, { user }) => {
      for (const handle of handles) viewedMessages(user).delete(handle);
      return { ephemeralMessages: handles.map((handle) => ({ handle, viewed: false })) };
    },
  },
};
export default answers;
