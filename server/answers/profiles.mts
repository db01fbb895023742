import { page } from "../page.mts";
import { listsOnProfile } from "../productLists.mts";
import { biosOf, profileOf } from "../profiles.mts";
import type { Answers } from "../schema.mts";
import { type User, users } from "../sessions.mts";

type Info = { displayName?: string | null; bio?: string | null };

const LONGEST_NAME = 65;
const LONGEST_BIO = 150;

function refusalOf({ displayName, bio }: Info) {
  if (displayName != null && (!displayName.trim() || displayName.length > LONGEST_NAME)) {
    return { code: "INVALID_NAME", field: ["displayName"], message: "Enter a name of up to 65 characters." };
  }
  // For tests of a refusal.
  if (displayName && /\badmin\b/i.test(displayName)) {
    return { code: "NAME_NOT_ACCEPTABLE", field: ["displayName"], message: "Choose another name." };
  }
  if (bio && /\badmin\b/i.test(bio)) {
    return { code: "BIO_NOT_ACCEPTABLE", field: ["bio"], message: "Say it in another way." };
  }
  if (bio && bio.length > LONGEST_BIO) {
    return { code: "BIO_LENGTH_EXCEEDED", field: ["bio"], message: "Enter up to 150 characters." };
  }
  return undefined;
}

const answers: Answers = {
  Query: {
    userProfile(_, { handle }: { handle: string }) {
      const owner = [...users().values()].find(
        ({ publicId, isDeleted }) => publicId === handle && !isDeleted,
      );
      return owner ? { owner, userProfile: profileOf(owner) } : null;
    },
  },
  PublicProfile: {
    productLists: ({ owner }: { owner: User }, { first, after }, { user }) =>
      page(listsOnProfile(owner, user), first, after),
  },
  Mutation: {
    userProfileInfoSet(_, { displayName, bio }: Info, { user }) {
      const refusal = refusalOf({ displayName, bio });
      if (refusal) return { userProfile: null, userErrors: [refusal] };
      if (displayName != null) user.displayName = displayName.trim();
      if (bio != null) biosOf(user).bio = bio.trim();
      return { userProfile: profileOf(user) };
    },
  },
};
export default answers;
