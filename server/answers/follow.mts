import { storeById, stores } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";

/** The ids of the stores that the user follows. */
export const followedStores = userState(
  "followedStores",
  (_: User) => new Set(stores.filter((_, index) => index % 7 === 0).map(({ id }) => id)),
);

const answers: Answers = {
  Reze: {
    followedByMe: ({ id }: { id: string }, _, { user }) => followedStores(user).has(id),
  },

  Mutation: {
    rezeFollow: (_, { id }: { id: string }, { user }) => {
      if (storeById(id)) followedStores(user).add(id);
      return { reze: storeById(id) ?? null };
    },
    rezeUnfollow: (_, { id }: { id: string }, { user }) => {
      followedStores(user).delete(id);
      return { reze: storeById(id) ?? null };
    },
  },
};
export default answers;
