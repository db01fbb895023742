/*
 * Builds a fixed list in the shape of Spotify's answer, so that `convertToAppArtist` can read it
 * like a real one. Each row gives what differs between artists; popularity and picture size are
 * worked out by the same rule for all.
 */
import { PARTNERS } from "@app/minis-platform/partners";

const SIZE = 640;

/**
 * The order counts: popularity is 100 - index, so the first has 100 and the twelfth 89. Twelve
 * rows just fill the twelve places that `ArtistRoulette` has at least; with fewer, its wheel has a
 * gap and two ends. Ids must differ, as it uses them as keys.
 */
const rows: [id: string, picture: string, name: string, color: string, genres: string[]][] = [
  ["artistvelvetlantern000", "velvet-lantern", "Velvet Lantern", "#8D6BC9", ["dream pop", "indie"]],
  ["artistsuederadio000000", "suede-radio", "Suede Radio", "#C46A45", ["soul"]],
  ["artistlinenthenotebook", "linen-the-notebooks", "Linen & the Notebooks", "#C9AE5D", ["folk"]],
  ["artistcedarcanoe000000", "cedar-canoe", "Cedar Canoe", "#7BA356", ["americana"]],
  ["artistbrasscompass0000", "brass-compass", "Brass Compass", "#B98A3C", ["jazz", "big band", "swing"]],
  ["artistcashmerekite0000", "cashmere-kite", "Cashmere Kite", "#C566A8", ["r&b", "neo soul"]],
  ["artisttinrobot00000000", "tin-robot", "Tin Robot", "#4F9DB8", ["electro", "synth-pop"]],
  ["artistwildflowerhoney0", "wildflower-honey", "Wildflower Honey", "#D29A3A", ["country"]],
  ["artistmaplesnare000000", "maple-snare", "Maple Snare", "#C2524B", ["punk", "garage rock"]],
  ["artistsilkthread000000", "silk-thread", "Silk Thread", "#CF7890", ["ambient"]],
  ["artistmidnightsneaker0", "midnight-sneaker", "Midnight Sneaker", "#5B6FC4", ["hip hop", "trap"]],
  ["artistkrakenfall000000", "krakenfall", "Krakenfall", "#3F9C8C", ["black metal"]],
];

/** Whom the mini shows before it knows anybody's taste: as Spotify answers, with a colour for each. */
export const mockTopArtists = {
  items: rows.map(([id, picture, name, color, genres], index) => ({
    id,
    name,
    genres,
    popularity: 100 - index,
    color,
    images: [{ url: `${PARTNERS.spotifyImages}/artist-${picture}?width=${SIZE}`, height: SIZE, width: SIZE }],
  })),
};
