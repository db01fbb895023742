import type { Answers } from "../schema.mts";

const answers: Answers = {
  User: {
    // TODO(account): the photo that the user has uploaded.
    avatar: () => null,
  },
};
export default answers;
