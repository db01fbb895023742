import { useCallback, useState } from "react";

/** Lets the nearest error boundary catch what React wouldn't hear of, such as a failure after a press. */
export function useThrowAsyncError() {
  const [, setState] = useState<void>();
  return useCallback((error: Error) => {
    setState(() => {
      throw error;
    });
  }, []);
}
