import { useStoreScreenContext } from "@/features/store/page/context";
import { RezeTypeaheadWithSearchBar } from "./RezeTypeaheadWithSearchBar";

/** The search inside the store whose page this is, while it is open. */
export function StoreScreenSearchTypeahead() {
  const { reze, showTypeahead } = useStoreScreenContext();
  if (!reze.value?.id || !showTypeahead.value) return null;
  return (
    <RezeTypeaheadWithSearchBar
      rezeId={reze.value.id}
      rezeName={reze.value.name}
      onClose={() => {
        showTypeahead.value = false;
      }}
    />
  );
}
