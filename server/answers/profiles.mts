import type { Answers } from "../schema.mts";
import { userState } from "../state.mts";

type Info = { displayName?: string | null; bio?: string | null };

const LONGEST_NAME = 65;
const LONGEST_BIO = 150;

const bios = userState("bios", () => ({ bio: null as string | null }));

function refusalOf({ displayName, bio }: Info) {
  if (displayName != null && (!displayName.trim() || displayName.length > LONGEST_NAME)) {
    return { code: "INVALID_NAME", field: ["displayName"], message: "Enter a name of up to 65 characters." };
  }
  // For tests of a refusal.
  if (displayName && /\badmin\b/i.test(displayName)) {
    return { code: "NAME_NOT_ACCEPTABLE", field: ["displayName"], message: "Choose another name." };
  }
  if (bio && bio.length > LONGEST_BIO) {
    return { code: "BIO_LENGTH_EXCEEDED", field: ["bio"], message: "Enter up to 150 characters." };
  }
  return undefined;
}

const answers: Answers = {
  Mutation: {
    userProfileInfoSet(_, { displayName, bio }: Info, { user }) {
      const refusal = refusalOf({ displayName, bio });
      if (refusal) return { userProfile: null, userErrors: [refusal] };
      if (displayName != null) user.displayName = displayName.trim();
      if (bio != null) bios(user).bio = bio;
      return {
        userProfile: { id: user.publicId, displayName: user.displayName, bio: bios(user).bio, avatar: null },
      };
    },
  },
};
export default answers;
