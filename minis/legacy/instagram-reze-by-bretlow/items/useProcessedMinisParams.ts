/*
 * Flattens the entry point and its parameters into one object, in which a parameter that wasn't
 * given is undefined.
 */
import { useMinisParams } from "@app/minis-legacy-sdk";

/** How the mini was opened. */
export function useProcessedMinisParams() {
  const { entryPoint, entryPointParams } = useMinisParams();
  const { rezeGID, externalID, productGID, rezeDomain } = entryPointParams ?? {};
  return { entryPoint, rezeGID, externalID, productGID, rezeDomain };
}
