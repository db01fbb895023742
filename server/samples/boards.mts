// Boards of strangers, for the feed of the mini that has them.
import type { CanvasItem, CanvasRecord } from "../../minis/legacy/collavo/board.ts";
import { products, type SampleProduct, stores } from "./catalogue.mts";
import type { Category } from "./kinds.mts";
import { between, numberFrom } from "./seeded.mts";

const WIDTH = 390;
const HEIGHT = 585;
const SIDE = 200;

/** Title, colour, what lies on it, how much of it, likes. */
const rows: [string, string, Category[], number, number][] = [
  ["Slow Sunday", "#f3dfc8", ["Home", "Food & drink"], 6, 128],
  ["First warm evening", "#f6c9b8", ["Clothing", "Jewelry"], 5, 999],
  [
    "Everything I would save from a house on fire, and some of what I wouldn’t, I think",
    "#c9d8f0",
    ["Music"],
    4,
    42,
  ],
  ["Gone swimming", "#b9e3e0", ["Swimwear", "Bags & travel"], 7, 311],
  ["One good thing", "#e9e2f6", ["Plants"], 1, 7],
  ["An empty canvas", "#c3c3c3", ["Home"], 0, 0],
  ["The whole workshop", "#f4e7a7", ["Kitchen", "Art & paper", "Electronics"], 30, 1240],
  ["Rainy day kit", "#cfe0cf", ["Outdoors", "Shoes"], 5, 64],
  ["Without a picture", "#d8c4e8", ["Beauty"], 3, 12],
  ["Desk, finally tidy", "#dfe6ea", ["Electronics", "Art & paper"], 4, 87],
  ["For the smallest", "#ffe0ea", ["Kids & toys"], 6, 230],
  ["Good dog, good life", "#ead9c2", ["Pets"], 3, 1],
];

export const sampleBoards = rows.map(([title, color, categories, count, likes]) => ({
  // Far from those that are made later, and the same in each run.
  id: 2 ** 46 + numberFrom(title),
  title,
  color,
  canvas: compose(title, color, choose(categories, count)),
  likes,
  isWithoutPicture: title === "Without a picture",
}));

/** Of each store in turn. */
function choose(categories: Category[], count: number): SampleProduct[] {
  const sellers = stores.filter(({ category }) => categories.includes(category));
  const shelf = products.filter(({ store }) => sellers.includes(store));
  const position = ({ store, id }: SampleProduct) => Number(id.slice(store.id.length));
  return shelf.sort((a, b) => position(a) - position(b)).slice(0, count);
}

/** In loose rows, without their backgrounds. */
function compose(title: string, canvasColor: string, shown: SampleProduct[]): CanvasRecord {
  const columns = Math.max(1, Math.round(Math.sqrt(shown.length / 1.5)));
  const lines = Math.ceil(shown.length / columns);
  const items = shown.map((product, index): CanvasItem => {
    const line = Math.floor(index / columns);
    const inLine = Math.min(columns, shown.length - line * columns);
    const size = Math.min(WIDTH / columns, HEIGHT / lines) * (between(82, 104, product.id) / 100);
    const middle = {
      x: ((index % columns) + 0.5) * (WIDTH / inLine) + between(-12, 12, `${title}${index}x`),
      y: (line + 0.5) * (HEIGHT / lines) + between(-12, 12, `${title}${index}y`),
    };
    return {
      id: `gid://corvane/Product/${product.id}`,
      rezeId: `gid://corvane/Reze/${product.store.corvaneId}`,
      imageUrl: `${product.images[0]?.url}?format=png`,
      hasBackground: false,
      transform: {
        translateX: middle.x - SIDE / 2,
        translateY: middle.y - SIDE / 2,
        scale: size / SIDE,
        rotation: between(-20, 20, `${title}${index}`) / 100,
      },
    };
  });
  return { products: items, canvasColor, title, width: WIDTH, itemWidth: SIDE, aspectRatio: WIDTH / HEIGHT };
}
