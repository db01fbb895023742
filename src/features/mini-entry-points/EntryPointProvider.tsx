import { type ReactNode, useMemo } from "react";
import { EntryPointContext, type EntryPointContextValue } from "./context";

interface Props extends EntryPointContextValue {
  children: ReactNode;
}

/** Around the view of one way into a mini. */
export function EntryPointProvider({
  entryPoint,
  location,
  entryPointKey,
  temporaryEntryPointParams,
  owner,
  tracking,
  children,
}: Props) {
  const context = useMemo(
    () => ({ entryPoint, location, entryPointKey, temporaryEntryPointParams, owner, tracking }),
    [entryPoint, location, entryPointKey, temporaryEntryPointParams, owner, tracking],
  );
  return <EntryPointContext value={context}>{children}</EntryPointContext>;
}
