import type { PaymentCardBrand } from "@app/schema";

/** Lengths in points, as drawn at scale 1. */
export const CARD_WIDTH = 327;
export const CARD_HEIGHT = 206;
export const CARD_BORDER_RADIUS = 22;
export const CARD_MAX_WIDTH = 380;
/** Wider than the card, so that the light can slide over it. */
export const LIGHTING_WIDTH = 372;
export const METALLIC_WIDTH = 397;
export const METALLIC_HEIGHT = 123;
export const BACKGROUND_OPACITY = 0.5;
export const TOUCHED_SCALE = 0.97;

/** How a card is finished. */
export type CardType = "dark" | "light";

interface CardColors {
  shadow: string;
  highlight: string;
  pattern: string;
}

export const CARD_COLORS = {
  dark: {
    ink: { shadow: "#3A3544", highlight: "#A29CAE", pattern: "#FFFFFF" },
    indigo: { shadow: "#5433EB", highlight: "#A895FF", pattern: "#E4DDFD" },
    ocean: { shadow: "#1F72CD", highlight: "#7CC0FF", pattern: "#DCEEFF" },
    forest: { shadow: "#0B7F4B", highlight: "#5FD497", pattern: "#E2F5EA" },
  },
  light: {
    silver: { shadow: "#D5D1DB", highlight: "#FFFFFF", pattern: "#77727F" },
    sand: { shadow: "#F0D9B8", highlight: "#FFFFFF", pattern: "#A5814A" },
  },
} as const satisfies Record<CardType, Record<string, CardColors>>;

export const metallicShadeColors: Record<CardType, { highlight: string; shadowOpacity: number }> = {
  dark: { highlight: "#F4F2F6", shadowOpacity: 0.35 },
  light: { highlight: "#3A3544", shadowOpacity: 0.25 },
};

export const baseColors = { dark: "bg-fill-fixed-dark", light: "bg-fill-fixed-light" } as const;

export type CardLook = {
  [Type in CardType]: { type: Type; cardColor: keyof (typeof CARD_COLORS)[Type] };
}[CardType];

const looks: Partial<Record<PaymentCardBrand, CardLook>> = {
  american_express: { type: "dark", cardColor: "ocean" },
  diners_club: { type: "light", cardColor: "silver" },
  discover: { type: "light", cardColor: "sand" },
  jcb: { type: "dark", cardColor: "forest" },
  unionpay: { type: "dark", cardColor: "forest" },
  visa: { type: "dark", cardColor: "indigo" },
};

/** Cards are told apart by their colour before anything on them is read. */
export const cardLook = (brand: PaymentCardBrand | null | undefined): CardLook =>
  (brand && looks[brand]) || { type: "dark", cardColor: "ink" };

export const colorsOf = ({ type, cardColor }: CardLook): CardColors =>
  (CARD_COLORS[type] as Record<string, CardColors>)[cardColor] ?? CARD_COLORS.dark.ink;

/** A card that spans the screen between its margins. */
export function payCardDimensions(windowWidth: number, margin: number) {
  const width = Math.min(windowWidth - 2 * margin, CARD_MAX_WIDTH);
  const scale = width / CARD_WIDTH;
  return { width, height: CARD_HEIGHT * scale, borderRadius: CARD_BORDER_RADIUS * scale };
}

/** How far the sheen has slid: pressed, it ends with the letters. It stays until their width is known. */
export function sheenOffset(progress: number, contentWidth: number, scale: number) {
  "worklet";
  const end = contentWidth > 0 ? contentWidth - METALLIC_WIDTH * scale : 0;
  return Math.min(Math.max(progress, 0), 1) * end;
}
