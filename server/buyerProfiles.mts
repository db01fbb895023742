// The people whom users shop for, and what is known of them.
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

type Value = { value: string; source: string };
export type BuyerProfile = {
  id: string;
  name: string | null;
  relation: string;
  attributes: { key: string; values: Value[] }[];
  memories: { handle: string; memoryText: string | null; sortOrder: number | null }[];
};

/** The user's own comes first. */
export const profilesOf = userState("buyerProfiles", ({ id, firstName }: User): BuyerProfile[] => [
  { id: `${id}1`, name: firstName, relation: "SELF", attributes: [], memories: [] },
]);

export const ownProfile = (user: User) => profilesOf(user)[0] as BuyerProfile;

/** Without values the attribute is cleared. */
export function setAttribute(profile: BuyerProfile, key: string, values: Value[]) {
  profile.attributes = [
    ...profile.attributes.filter((attribute) => attribute.key !== key),
    ...(values.length ? [{ key, values }] : []),
  ];
}

export const valuesOf = ({ attributes }: BuyerProfile, key: string) =>
  attributes.find((attribute) => attribute.key === key)?.values.map(({ value }) => value) ?? [];
