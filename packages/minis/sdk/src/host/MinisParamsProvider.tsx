import { createContext, type ReactNode, useContext, useMemo } from "react";

export interface MinisParams {
  /** Its handle. */
  miniAppID: string;
  environment: string;
  /** What its manifest wants of the device, such as CAMERA. */
  permissions: readonly string[];
  /** What it was opened with: an address, or a path alone. */
  initialUrl?: string;
  /** As shoppers know it. */
  miniName?: string;
}

export const MinisParamsContext = createContext<MinisParams | null>(null);

type Props = Omit<MinisParams, "permissions"> & {
  /** A manifest may name none. */
  permissions?: readonly string[];
  children: ReactNode;
};

const NO_PERMISSIONS: readonly string[] = [];

/** Tells a mini who it is and how it was opened. */
export function MinisParamsProvider({
  miniAppID,
  environment,
  permissions = NO_PERMISSIONS,
  initialUrl,
  miniName,
  children,
}: Props) {
  const params = useMemo(
    () => ({ miniAppID, environment, permissions, initialUrl, miniName }),
    [miniAppID, environment, permissions, initialUrl, miniName],
  );
  return <MinisParamsContext value={params}>{children}</MinisParamsContext>;
}

export function useMinisParams(): MinisParams {
  const params = useContext(MinisParamsContext);
  if (!params) throw new Error("useMinisParams must be used within a MinisParamsContextProvider");
  return params;
}
