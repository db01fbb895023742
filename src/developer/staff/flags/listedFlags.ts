import type { MasterFlagState } from "@/core/flags/useMasterFeatureList";

type Flag = Pick<MasterFlagState, "name" | "enabled" | "overridden">;

/** What staff can narrow the list down to, in the order of the chips. */
export const filterTests = {
  enabled: ({ enabled }: Flag) => enabled,
  disabled: ({ enabled }: Flag) => !enabled,
  overridden: ({ overridden }: Flag) => overridden,
};
export type FilterWord = keyof typeof filterTests;

/** Those that pass all filters and have the text, or each of its words, in their name. */
export function listedFlags<Listed extends Flag>(
  flags: readonly Listed[],
  filters: readonly FilterWord[],
  searchQuery: string,
): Listed[] {
  const words = searchQuery.toLowerCase().split(" ");
  return flags.filter(
    (flag) =>
      filters.every((word) => filterTests[word](flag)) && words.every((word) => flag.name.includes(word)),
  );
}
