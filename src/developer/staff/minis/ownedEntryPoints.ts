import type { StaffEntryPointFragment } from "./entryPoints.generated";

type Owner = NonNullable<StaffEntryPointFragment["owner"]>;
type ListedOwner = Extract<Owner, { __typename: "DiscoveryProduct" | "Reze" }>;
type ListedEntryPoint = StaffEntryPointFragment & { owner: ListedOwner };

/** Only products and stores have a page to go to. */
export const hasListedOwner = (
  entryPoint: StaffEntryPointFragment | null | undefined,
): entryPoint is ListedEntryPoint =>
  entryPoint?.owner?.__typename === "DiscoveryProduct" || entryPoint?.owner?.__typename === "Reze";
