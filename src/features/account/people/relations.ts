import type { BuyerProfileRelation } from "@app/schema";
import { capitalize } from "es-toolkit/string/capitalize";
import type { BuyerProfile } from "./useBuyerPreferences";

/** CHILD as Child. */
export const relationName = (relation: BuyerProfileRelation | null | undefined) => capitalize(relation ?? "");

/** For where a person without a name would be an empty place. */
export const named = (profile: BuyerProfile): BuyerProfile => ({
  ...profile,
  name: profile.name || relationName(profile.relation),
});
