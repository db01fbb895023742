import { ownProfile, profilesOf, setAttribute, valuesOf } from "../buyerProfiles.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    buyerProfiles: (_, __, { user }) => profilesOf(user),
    buyerAttributes: (_, __, { user }) => ({
      genderAffinity: valuesOf(ownProfile(user), "GENDER")[0] ?? null,
      categoryAffinities: [],
    }),
  },
  Mutation: {
    shoppingPreferencesSet(_, { genderPreferences }: { genderPreferences?: string[] | null }, { user }) {
      const values = (genderPreferences ?? []).map((value) => ({ value, source: "PROFILE_PAGE" }));
      setAttribute(ownProfile(user), "GENDER", values);
      return {};
    },
  },
};
export default answers;
