export const PERSPECTIVE = 800;
export const Z_DISTANCE_TO_CARD = 400;

/** In milliseconds. */
export const ANIMATIONS = {
  ZOOM_EFFECT: { DELAY: 800, DURATION: 1500, AMOUNT: 0.95 },
  OTHER_CARDS_FADEIN: { DELAY: 1200, DURATION: 1200 },
  CAMERA_MOVE: {
    SPRING_CONFIG: { mass: 1.5, damping: 50, stiffness: 100, overshootClamping: true },
    OVERSHOOT: 0.003,
  },
} as const;

export const CARD = { width: 360, imageHeight: 360, height: 450, cornerRadius: 32 } as const;
