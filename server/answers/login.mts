import type { Answers } from "../schema.mts";

const answers: Answers = {
  Mutation: {
    userNameUpdate: (_, { firstName, lastName }: { firstName: string; lastName: string }, { user }) => {
      const displayName = `${firstName} ${lastName}`.trim();
      if (!displayName)
        return { user: null, userErrors: [{ message: "Enter a name.", field: ["firstName"] }] };
      return { user: Object.assign(user, { firstName, lastName, displayName }) };
    },
  },
};
export default answers;
