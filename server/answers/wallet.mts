import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    payUserStatus: (_, __, { user }) => ({ status: user.email ? "confirmed" : "unset", confirm: null }),
  },
};
export default answers;
