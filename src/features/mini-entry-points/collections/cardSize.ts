/** Of a video, in points. */
export const CARD_WIDTH = 162;
export const CARD_HEIGHT = 236;
