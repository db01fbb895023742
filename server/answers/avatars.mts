import type { Answers } from "../schema.mts";
import { avatarOf, findUpload, setPhoto } from "../uploads.mts";

const answers: Answers = {
  User: { avatar: avatarOf },
  Mutation: {
    userAvatarSet(_, { imageId }: { imageId: string }, { user }) {
      const upload = findUpload(imageId);
      if (!upload?.completedAt) {
        return { user: null, userErrors: [{ message: "There is no such picture.", code: "NOT_FOUND" }] };
      }
      setPhoto(user, upload);
      return { user };
    },
  },
};
export default answers;
