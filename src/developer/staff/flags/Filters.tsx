import { upperFirst } from "es-toolkit/string/upperFirst";
import { ScrollView } from "react-native";
import type { MasterFlagState } from "@/core/flags/useMasterFeatureList";
import { Chip } from "@/shared/components/forms/Chip";
import { useTheme } from "@/shared/components/theme/theme";
import { type FilterWord, filterTests } from "./listedFlags";

interface Props {
  /** Those that are listed. */
  flags: readonly MasterFlagState[];
  filters: readonly FilterWord[];
  setFilters: (filters: readonly FilterWord[]) => void;
}

export function Filters({ flags, filters, setFilters }: Props) {
  const { spacing } = useTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={{
        gap: spacing["space-8"],
        paddingHorizontal: spacing["screen-margin"],
        paddingBottom: spacing["space-12"],
      }}
    >
      {(Object.keys(filterTests) as FilterWord[]).map((word) => {
        const count = flags.filter(filterTests[word]).length;
        const isSelected = filters.includes(word);
        // A filter that leaves nothing must be there to be taken back.
        if (!count && !isSelected) return null;
        const label = `${upperFirst(word)}: ${count}`;
        return (
          <Chip
            key={word}
            selectable
            selected={isSelected}
            onPress={() =>
              setFilters(isSelected ? filters.filter((other) => other !== word) : [...filters, word])
            }
          >
            {label}
          </Chip>
        );
      })}
    </ScrollView>
  );
}
