import { useState } from "react";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { type EntryPointFilters, MiniEntryPointsFiltersSheet } from "./MiniEntryPointsFiltersSheet";

/** What the list of entry points asks for, and the sheet that changes it. */
export function useEntryPointsQueryInput() {
  const [variables, setVariables] = useState<EntryPointFilters>({});
  const showSheet = useSheet();
  const { send } = useActions(() => ({
    showFiltersSheet: () => {
      showSheet(() => <MiniEntryPointsFiltersSheet filters={variables} onFiltersChange={setVariables} />, {
        header: { title: "Filters" },
      });
    },
  }));
  return { variables, showFiltersSheet: send.showFiltersSheet };
}
