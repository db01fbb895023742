import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "search-image",
  name: "Image Search",
  description: "Search and reze your pics",
  icon: { hue: 190, object: "camera" },
  isListed: true,
};
export default mini;
