import { loadSound } from "@/platform/sound";

/** For cash that has come. Loaded with the screen that plays it. */
export const playRewardSound = loadSound(require("@/assets/sounds/reward.wav"));
