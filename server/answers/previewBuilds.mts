import type { Answers } from "../schema.mts";

/** `{"fields": {"PellowBuild.buildNumber": "2"}}` brings a newer one. */
const answers: Answers = {
  Query: {
    pellowBuild: (_, { clientPlatform }: { clientPlatform: string }, { origin }) => ({
      buildNumber: "1",
      downloadUrl: `${origin}/preview-builds/${clientPlatform.toLowerCase()}`,
    }),
  },
};
export default answers;
