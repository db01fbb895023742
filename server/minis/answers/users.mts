import type { Answers } from "../../schema.mts";

const answers: Answers = {
  Query: { currentUser: (_, __, { user }) => user },
};
export default answers;
