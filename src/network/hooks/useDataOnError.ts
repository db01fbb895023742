import { useRef } from "react";

/** The last data that came without an error: a failed request doesn't take away what the screen shows. */
export function useDataOnError<Data>(data: Data | undefined, error: unknown): Data | undefined {
  const lastGood = useRef<Data>(undefined);
  if (data !== undefined && !error) lastGood.current = data;
  return lastGood.current;
}
