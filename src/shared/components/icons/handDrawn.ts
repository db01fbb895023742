/** On the grid (256 by 256) and with the pen of the other icons: lines are 16 thick, shapes are filled. */
export interface HandDrawn {
  readonly lines?: string;
  readonly shapes?: string;
}

const dot = (x: number, y: number, radius = 12) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0-${2 * radius} 0Z`;

/** The app's letter, a smiling t in the middle of the grid; a unit is a quarter of its thickness. */
function letter(unit: number) {
  const [two, four, eight] = [2 * unit, 4 * unit, 8 * unit];
  const roundEnd = (dx: number, dy: number) => `a${two} ${two} 0 0 1 ${dx} ${dy}`;
  return [
    `M${128 - 5.5 * unit} ${128 - 10 * unit}${roundEnd(four, 0)}v${5 * unit}`,
    `h${7 * unit}${roundEnd(0, four)}h${-7 * unit}v${5 * unit}`,
    `a${four} ${four} 0 0 0 ${eight} 0${roundEnd(four, 0)}a${eight} ${eight} 0 0 1 ${-2 * eight} 0v${-5 * unit}`,
    `h${-3 * unit}${roundEnd(0, -four)}h${3 * unit}Z`,
  ].join("");
}

/** Around what stands in the middle of a round icon. */
const CIRCLE = "M128 32a96 96 0 1 0 0 192a96 96 0 1 0 0-192Z";

/** Icons that the icon family lacks, and the app's own marks. */
export const handDrawn = {
  "add-to-cart": {
    lines:
      "M16 40h20a8 8 0 0 1 8 7l22 113a16 16 0 0 0 16 13h103a16 16 0 0 0 16-13l7-40M52 88h60M176 24v64M144 56h64",
    shapes: dot(88, 212, 16) + dot(184, 212, 16),
  },
  "amazon-prime-logo": {
    lines: "M72 88l40 40l72-88M24 160c56 56 144 64 200 16M184 168l42 6l-6 42",
  },
  cashback: {
    lines:
      "M80 100H32V52M66 190a88 88 0 1 0 0-124L32 100M128 76v12M128 168v12M152 106a18 18 0 0 0-18-18h-12a20 20 0 0 0 0 40h14a20 20 0 0 1 0 40h-16a18 18 0 0 1-18-18",
  },
  "close-keyboard": {
    lines:
      "M32 40h192a8 8 0 0 1 8 8v112a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8ZM96 136h64M96 204l32 28l32-28",
    shapes: [64, 107, 149, 192].map((x) => dot(x, 72) + dot(x, 104)).join(""),
  },
  cvv: {
    lines:
      "M232 104V64a8 8 0 0 0-8-8H32a8 8 0 0 0-8 8v128a8 8 0 0 0 8 8h64M24 96h208M144 144h80a16 16 0 0 1 16 16v32a16 16 0 0 1-16 16h-80a16 16 0 0 1-16-16v-32a16 16 0 0 1 16-16Z",
    shapes: dot(156, 176, 10) + dot(184, 176, 10) + dot(212, 176, 10),
  },
  faq: {
    lines:
      "M45 177A96 96 0 1 1 79 211l-36 12a8 8 0 0 1-10-10ZM128 140v-4c16 0 28-10 28-24s-12-24-28-24s-28 10-28 24",
    shapes: dot(128, 172),
  },
  "no-image": {
    lines:
      "M48 40l160 176M62 56H40a8 8 0 0 0-8 8v128a8 8 0 0 0 8 8h153M108 56h108a8 8 0 0 1 8 8v119M32 172l70-70M224 160l-26-26a8 8 0 0 0-12 0l-26 26",
  },
  "return-package": {
    lines:
      "M32 88h192v112a8 8 0 0 1-8 8H40a8 8 0 0 1-8-8ZM32 88l22-44a8 8 0 0 1 7-4h134a8 8 0 0 1 7 4l22 44M112 120l-24 24l24 24M88 144h56a20 20 0 0 1 20 20v12",
  },
  "search-area": {
    lines:
      "M84 40H48a8 8 0 0 0-8 8v36M172 40h36a8 8 0 0 1 8 8v36M40 172v36a8 8 0 0 0 8 8h36M164 120a44 44 0 1 1-88 0a44 44 0 1 1 88 0ZM152 152l64 64",
  },
  "shipment-circle": {
    lines: `${CIRCLE}M72 100h64v52H72ZM136 118h24l24 20v14h-48`,
    shapes: dot(96, 156) + dot(160, 156),
  },
  "tag-circle": {
    lines: `${CIRCLE}M88 88h42l40 40a8 8 0 0 1 0 11l-31 31a8 8 0 0 1-11 0l-40-40Z`,
    shapes: dot(110, 110, 9),
  },
  "tovo-boxed-logo": {
    shapes: `M80 24a56 56 0 0 0-56 56v96a56 56 0 0 0 56 56h96a56 56 0 0 0 56-56V80a56 56 0 0 0-56-56Z${letter(6)}`,
  },
  "tovo-cash": {
    lines: "M224 128a96 96 0 1 1-192 0a96 96 0 1 1 192 0Z",
    shapes: letter(4),
  },
  "tovo-logo": { shapes: letter(9) },
  "user-crossed": {
    lines:
      "M168 100a60 60 0 1 1-120 0a60 60 0 1 1 120 0ZM24 200c20-24 49-40 84-40s64 16 84 40M204 116l36 36M240 116l-36 36",
  },
} as const satisfies { readonly [name: string]: HandDrawn };
