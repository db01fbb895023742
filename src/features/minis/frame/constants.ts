/** What the mini leaves to the app at the screen's lower end, above the phone's own inset. In points. */
export const MINIS_FRAME_FOOTER_CONTENT_HEIGHT = 44;
export const MINI_APP_FRAME_BORDER_RADIUS = "radius-12";
export const MINI_APP_FRAME_BORDER_RADIUS_STANDALONE = "radius-28";
/** Of what the frame itself moves. */
export const ANIMATION_CONFIG = { stiffness: 100, damping: 19, mass: 0.5 } as const;
