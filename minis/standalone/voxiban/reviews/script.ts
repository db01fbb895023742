import { formatMoney } from "@app/minis-sdk";
import type { FavoriteProduct } from "../types";

/** Each one is spoken by itself, and the speech service has its limits. */
const MOST_LINES = 4;

export function promptFor({ productTitle, rezeName, price, productRating }: FavoriteProduct) {
  const { averageRating, reviewCount } = productRating;
  const facts = {
    Title: productTitle,
    Store: rezeName,
    Price: formatMoney(price?.amount, price?.currencyCode),
    Rating: averageRating && `${averageRating.toFixed(1)} of 5 stars in ${reviewCount ?? 0} reviews`,
  };
  return [
    "Two friends with a podcast about shopping talk about this product:",
    ...Object.entries(facts).flatMap(([name, fact]) => (fact ? `${name}: ${fact}` : [])),
    "",
    `Write what they say, in exactly ${MOST_LINES} lines. They take turns, a line each, in one or two short sentences.`,
    "They are warm, curious and honest, and claim nothing about the product that isn't written above.",
    "Answer with those lines alone: without names, numbers, quotation marks, formatting or stage directions.",
  ].join("\n");
}

/** Models like to say who speaks, though they were told not to. */
const SPEAKER = /^(?:[-•]|\d+[.)])?\s*(?:(?:friend|host|speaker|voice) ?\w{0,3}:)?\s*/i;

/** What is to be spoken, piece by piece. */
export function readScript(output: unknown): string[] {
  if (typeof output !== "string") return [];
  return output
    .replaceAll("*", "")
    .split("\n")
    .map((line) => line.trim().replace(SPEAKER, ""))
    .filter(Boolean)
    .slice(0, MOST_LINES);
}
