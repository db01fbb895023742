import { contentByPublicId } from "../minisContent.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    minisContent: (_, { identifiers }: { identifiers: { publicId: string }[] }) =>
      identifiers
        .flatMap(({ publicId }) => contentByPublicId(publicId) ?? [])
        .map(({ id, publicId, mini }) => ({
          id,
          publicId,
          status: "READY",
          mini: { id: mini, handle: mini },
        })),
  },
};
export default answers;
