import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "tovo-minis-test-mini-standalone",
  name: "Getting started",
  description: "What a mini can do, for those who write them",
  partnerName: "Tovo",
  legalNotice: "This mini is a sample. What you do in it stays on your phone.",
  icon: { hue: 260, object: "camera" },
  isListed: true,
};
export default mini;
