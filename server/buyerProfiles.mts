// The people whom users shop for, and what is known of them.
import { randomUUID } from "node:crypto";
import { childsAttributes, memories } from "./samples/buyerAttributes.mts";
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

const profiles = userState("buyerProfiles", ({ id, firstName }: User) => ({
  all: [{ ...newProfile(firstName, "SELF"), id: `${id}1` }],
  hasSamples: false,
}));

export const newProfile = (name: string | null, relation: string): BuyerProfile => ({
  id: randomUUID(),
  name,
  relation,
  attributes: [],
  memories: [],
});

/** The user's own comes first. Once they are known, others join it. */
export function profilesOf(user: User) {
  const state = profiles(user);
  if (user.email && !state.hasSamples) {
    state.hasSamples = true;
    const [own] = state.all as [BuyerProfile];
    own.memories = remembered(memories);
    const child = { ...newProfile("Juniper", "CHILD"), memories: remembered(memories.slice(0, 1)) };
    for (const [key, values] of Object.entries(childsAttributes)) {
      setAttribute(
        child,
        key,
        values.map((value) => ({ value, source: "CHAT" })),
      );
    }
    state.all.push(child, newProfile(null, "FRIEND"));
  }
  return state.all;
}

const remembered = (texts: string[]) =>
  texts.map((memoryText, place) => ({ handle: `memory-${place + 1}`, memoryText, sortOrder: place }));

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
