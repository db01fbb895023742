import { TOVO } from "@app/minis-platform/partners";

/** The brand's store and goods, by their numbers on the commerce platform. */
export const STORE = { id: 70901, name: "Aurenze Beauty" } as const;
export const PRODUCTS = { ember: 190101, petal: 190102, honey: 190103, plum: 190104, dusk: 190105 } as const;

export const storeGid = (id: number) => `gid://corvane/Reze/${id}`;
export const productGid = (id: number) => `gid://corvane/Product/${id}`;

/** Of the brand's pictures. */
export const mediaUrl = (name: string) => `${TOVO.server}/cdn/velvique-${name}`;
export const RESULTS_FILM = `${TOVO.server}/cdn/film-care.mp4`;
