import type { SampleMini } from "../places.mts";

/** Made for an app that nobody has yet, without an icon, and with a name that fits on no line. */
const mini: SampleMini = {
  handle: "tomorrows-wardrobe",
  name: "The wardrobe of tomorrow, planned today with everyone who has ever lent you a coat",
  description: "Needs a newer app, whichever you have, and says so in a description that is long as well",
  isListed: true,
  isWeb: true,
  platformVersion: "0.9",
};
export default mini;
