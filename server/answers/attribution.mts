import { answerPrivacy, privacyOf } from "../privacySettings.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    currentJurisdiction: () => ({ countryCode: "US", isMemberOfEuropeanUnion: false }),
    userPrivacySettings: (_, __, { user }) => answerPrivacy(user),
  },
  Mutation: {
    sessionLaunch: (_, { input }: { input: { url?: string } }) => ({
      deepLinkPath: input.url ? pathOf(input.url) : null,
      userErrors: [],
    }),
    userPrivacySettingsSet(
      _,
      { input }: { input: { shoppingActivitySyncEnabled?: boolean | null } },
      { user },
    ) {
      const { shoppingActivitySyncEnabled: isWanted } = input;
      if (typeof isWanted === "boolean") privacyOf(user).isActivitySynced = isWanted;
      return { userPrivacySettings: answerPrivacy(user) };
    },
  },
};
export default answers;

function pathOf(link: string) {
  if (!URL.canParse(link)) return null;
  const { protocol, host, pathname, search } = new URL(link);
  // Under the app's own scheme the first part of the path stands where a host would.
  return protocol.startsWith("http") ? pathname + search : `/${host}${pathname}${search}`;
}
