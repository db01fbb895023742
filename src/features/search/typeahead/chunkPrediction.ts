import { escapeRegExp } from "es-toolkit/string/escapeRegExp";

interface PredictionChunk {
  chunk: string;
  /** It is what the user has typed. */
  matches: boolean;
}

/** Cuts a search term at what was typed of it: where a word begins with that, or else where it comes first. */
export function chunkPrediction(query: string, term: string): PredictionChunk[] {
  const typed = query.trim();
  const places = typed ? [...term.matchAll(new RegExp(escapeRegExp(typed), "gi"))] : [];
  const place = places.find(({ index }) => index === 0 || term[index - 1] === " ") ?? places[0];
  if (!place) return [{ chunk: term, matches: false }];
  const end = place.index + place[0].length;
  return [
    { chunk: term.slice(0, place.index), matches: false },
    { chunk: place[0], matches: true },
    { chunk: term.slice(end), matches: false },
  ].filter(({ chunk }) => chunk);
}
