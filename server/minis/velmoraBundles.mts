// What Velmora's bundles add to a product: it comes along, and costs less with it.
import { variantById } from "../samples/catalogue.mts";

/** From `q` products on, `d` percent. */
export const discounts = [
  { q: 1, d: 5 },
  { q: 2, d: 10 },
  { q: 3, d: 15 },
];

type Line = { variantId: string; attributes?: unknown };

/** The variants that were chosen with the line's own. */
export function chosenWith({ attributes }: Pick<Line, "attributes">): string[] {
  const all = Array.isArray(attributes) ? (attributes as { key: string; value: string }[]) : [];
  const choice = all.find(({ key }) => key === "_velmora_tovo_mini_bundle")?.value;
  const chosen: { id: string }[] = choice ? JSON.parse(choice) : [];
  return chosen.flatMap(({ id }) => variantById(id)?.variant.id ?? []);
}

/** Percent off one that another line brought along, by how many of its choice are still there. */
export function bundleDiscountOf({ variantId }: Line, lines: Line[]): number {
  const counts = lines.map((line) => {
    const held = chosenWith(line).filter((id) => lines.some((each) => each.variantId === id));
    return held.includes(variantId) ? held.length : 0;
  });
  return Math.max(0, ...discounts.filter(({ q }) => q <= Math.max(0, ...counts)).map(({ d }) => d));
}
