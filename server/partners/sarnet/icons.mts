// What the returns page shows beside its choices, in a square of 24.
const CHECK = `<path d="M7.5 12.5l3 3 6-7"/>`;
/**
 * The outline of the box first, then the edges that meet in its middle.
 */
const BOX = `<path d="M4 8l8-4 8 4v8l-8 4-8-4z"/><path d="M4 8l8 4 8-4M12 12v8"/>`;
const SHOE = `<path d="M4 15V8c2 2 4 2 5 0l4 4 5 1.5c1.5.5 2 1.5 2 3.5H4z"/>`;
/**
 * The shape must come first, as SVG paints later elements over earlier ones. Its group drops the
 * outline, and the drawing's group changes only the colour of the stroke and keeps the rest of the
 * pen.
 */
const filled = (shape: string, drawing: string) =>
  `<g fill="#5433eb" stroke="none">${shape}</g><g stroke="#fff">${drawing}</g>`;

/**
 * Those without `filled` are bare lines that get their looks from the pen in `iconFile`.
 */
const drawings: Record<string, string> = {
  "tovo-checkbox": `<rect x="4" y="4" width="16" height="16" rx="5"/>`,
  "tovo-checkbox-clicked": filled(`<rect x="4" y="4" width="16" height="16" rx="5"/>`, CHECK),
  "tovo-circle": `<circle cx="12" cy="12" r="8"/>`,
  "tovo-circle-filled": filled(`<circle cx="12" cy="12" r="8"/>`, `<circle cx="12" cy="12" r="2.5"/>`),
  "tovo-continue-return": `<path d="M5 12h14M13 6l6 6-6 6"/>`,
  "tovo-group-exchange": `<path d="M4 9h13l-3-3M20 15H7l3 3"/>`,
  "tovo-in-store": `<path d="M4 10l2-5h12l2 5M5 10v9h14v-9M4 10h16M10 19v-5h4v5"/>`,
  "tovo-instant-exchange": `<path d="M13 3L6 13h5l-1 8 8-11h-6z"/>`,
  "tovo-standard-exchange": BOX,
  "tovo-success-check": filled(`<circle cx="12" cy="12" r="10"/>`, CHECK),
  "tovo-refund": `<rect x="3" y="6" width="18" height="12" rx="3"/><circle cx="12" cy="12" r="2.5"/>`,
  "tovo-variant-exchange": SHOE,
};

export function iconFile(name: string) {
  // An inherited name such as "toString" is no icon, and gives undefined like any unknown one.
  const drawing = Object.hasOwn(drawings, name) ? drawings[name] : undefined;
  if (!drawing) return undefined;
  // Set on the root, from where the shapes inherit it unless a group says otherwise.
  const pen = `fill="none" stroke="#221a3a" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" ${pen}>${drawing}</svg>`;
}
