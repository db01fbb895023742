import type { Answers } from "../schema.mts";
import { addressOf, createUpload, findUpload, userImageOf } from "../uploads.mts";

type Wanted = { fileSize: number; mimeType: string };

const LARGEST = 20_000_000;

const answers: Answers = {
  Mutation: {
    stagedUploadsCreate(_, { input }: { input: Wanted[] }, { origin }) {
      if (input.some(({ fileSize, mimeType }) => fileSize > LARGEST || !mimeType.startsWith("image/"))) {
        return refused("Choose a picture of up to 20 MB.");
      }
      return {
        stagedTargets: input.map(({ mimeType }) => {
          const upload = createUpload(mimeType);
          const url = origin + addressOf(upload);
          return { url, resourceUrl: url, parameters: [{ name: "key", value: upload.key }] };
        }),
      };
    },

    stagedUploadsComplete(_, { input }: { input: { resourceUrl: string }[] }) {
      const uploads = input.map(({ resourceUrl }) => findUpload(resourceUrl.split("/").at(-1) ?? ""));
      const files = uploads.flatMap((upload) => {
        if (!upload?.content) return [];
        upload.completedAt ??= Date.now();
        return userImageOf(upload);
      });
      return files.length === input.length ? { files } : refused("The picture has not arrived.");
    },
  },
};
export default answers;

const refused = (message: string) => ({
  stagedTargets: null,
  files: null,
  userErrors: [{ message, code: null, field: null }],
});
