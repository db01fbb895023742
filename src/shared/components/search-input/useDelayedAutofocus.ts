import { useCallback, useEffect, useRef, useState } from "react";

/** Focuses a field once more after its view has mounted: phones ignore the focus of a view that is still coming in. */
export function useDelayedAutofocus(autoFocus: boolean) {
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => setIsLoaded(true), []);
  const isWanted = useRef(autoFocus);
  // A new function for the second pass, so that it is handed the field again.
  const ref = useCallback(
    (field: { focus: () => void } | null) => {
      if (!isLoaded || !field || !isWanted.current) return;
      isWanted.current = false;
      field.focus();
    },
    [isLoaded],
  );
  return { autoFocus, ref };
}
