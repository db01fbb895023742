import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { ChunkedSearchTerm } from "./ChunkedSearchTerm";
import { TypeaheadRow } from "./TypeaheadRow";

interface Props {
  /** The term. */
  item: string;
  /** What the user has typed. */
  query: string;
  index: number;
  onTap: (tapped: { query: string; index: number }) => void;
  testID?: string;
}

/** A term that completes what the user types. */
export function SearchPredictionItem({ item, query, index, onTap, testID }: Props) {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  return (
    <TypeaheadRow
      testID={testID}
      onPress={() => onTap({ query: item, index })}
      icon={{ name: "search", size: "l", color: "text-tertiary" }}
      iconBox={hasDynamicTabBar ? undefined : framed}
    >
      {/* Long terms often differ at their end. */}
      <ChunkedSearchTerm
        search={item}
        currentQuery={query}
        variant={hasDynamicTabBar ? "small" : "default"}
        numberOfLines={2}
      />
    </TypeaheadRow>
  );
}

const framed = { borderWidth: 1, borderColor: "border", borderRadius: "radius-12" } as const;
