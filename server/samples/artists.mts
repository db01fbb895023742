// Musicians of the music service. Their names are made of what the catalogue sells, so that something is found for
// each of them, except for the last one.
import type { ObjectName } from "./objects.mts";
import { picture } from "./pictures.mts";

const rows: [name: string, hue: number, object: ObjectName, ...genres: string[]][] = [
  ["Velvet Lantern", 268, "lantern", "dream pop", "indie"],
  ["Suede Radio", 18, "radio", "soul"],
  ["Linen & the Notebooks", 48, "notebook", "folk", "singer-songwriter"],
  ["Cedar Canoe", 96, "canoe", "americana"],
  ["Brass Compass", 36, "compass", "jazz", "big band", "swing"],
  ["Cashmere Kite", 320, "kite", "r&b", "neo soul"],
  ["Tin Robot", 200, "robot", "electro", "synth-pop"],
  ["Wildflower Honey", 44, "honey", "country"],
  ["Maple Snare", 8, "drum", "punk", "garage rock"],
  ["Silk Thread", 344, "thread", "ambient"],
  ["Midnight Sneaker", 226, "sneaker", "hip hop", "trap"],
  ["Krakenfall", 176, "octopus", "black metal"],
];

export const artists = rows.map(([name, hue, object, ...genres], index) => {
  const handle = name.toLowerCase().replace(/\W+/g, "-");
  return {
    /** As long as the service's own. */
    id: `artist${handle.replace(/\W/g, "")}`.padEnd(22, "0").slice(0, 22),
    name,
    genres,
    popularity: 100 - index,
    picture: picture(`artist-${handle}`, "close", hue, [object], name),
  };
});
