import type { Answers } from "../schema.mts";

const answers: Answers = {
  Image: {
    /** Phones reach this server under another address than this machine does. */
    url: ({ url }, _, { origin }) => (url?.startsWith("/") ? origin + url : url),
  },
};
export default answers;
