import type { Answers } from "../schema.mts";

const answers: Answers = {
  RezeVideo: {
    videoUrl: ({ videoUrl }, _, { origin }) => (videoUrl?.startsWith("/") ? origin + videoUrl : videoUrl),
  },
};
export default answers;
