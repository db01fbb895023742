import {
  type BuyerProfile,
  newProfile,
  ownProfile,
  profilesOf,
  setAttribute,
  valuesOf,
} from "../buyerProfiles.mts";
import { attributeDefinitions } from "../samples/buyerAttributes.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

type ProfileInput = { id?: string | null; name: string; relation: string };
type Attribute = BuyerProfile["attributes"][number];

const LONGEST_NAME = 65;

const refused = (code: string, message: string, field: string[] | null = null) => ({
  buyerProfile: null,
  userErrors: [{ code, message, field }],
});
const notFound = () => refused("PROFILE_NOT_FOUND", "This person is no longer there.");

const profileOf = (user: User, id: string | null | undefined) =>
  profilesOf(user).find((profile) => profile.id === id);

function refusalOfInput({ name }: ProfileInput) {
  if (name.trim() && name.length <= LONGEST_NAME) return undefined;
  return refused("INVALID_VALUE", `Enter a name of up to ${LONGEST_NAME} characters.`, ["input", "name"]);
}

function refusalOfAttribute({ key, values }: Attribute) {
  const definition = attributeDefinitions.find((one) => one.key === key);
  if (!definition) return refused("INVALID_ATTRIBUTE_KEY", "This can't be kept.");
  if (values.length > 1 && !definition.allowsMultipleValues) {
    return refused("MULTIPLE_VALUES_NOT_ALLOWED", "Choose only one.");
  }
  const isPossible = (value: string) =>
    key === "DATE_OF_BIRTH"
      ? isPastDate(value)
      : definition.possibleValues.some((possible) => possible.value === value);
  if (values.every(({ value }) => isPossible(value))) return undefined;
  return refused("INVALID_ATTRIBUTE_VALUE", "This value isn't among those to choose from.");
}

/** Today counts, wherever on earth it has begun. */
function isPastDate(text: string) {
  const date = new Date(`${text}T00:00:00Z`);
  const isReal = !Number.isNaN(date.getTime()) && date.toISOString().startsWith(text);
  return isReal && date.getTime() <= Date.now() + 14 * 3_600_000;
}

const answers: Answers = {
  Query: {
    buyerProfiles: (_, __, { user }) => profilesOf(user),
    buyerAttributeDefinitions: () => attributeDefinitions,
    buyerAttributes: (_, __, { user }) => ({
      genderAffinity: valuesOf(ownProfile(user), "GENDER")[0] ?? null,
      categoryAffinities: [],
    }),
  },
  Mutation: {
    shoppingPreferencesSet(_, { genderPreferences }: { genderPreferences?: string[] | null }, { user }) {
      const values = (genderPreferences ?? []).map((value) => ({ value, source: "PROFILE_PAGE" }));
      setAttribute(ownProfile(user), "GENDER", values);
      return {};
    },

    buyerProfileCreate(_, { input }: { input: ProfileInput }, { user }) {
      const profiles = profilesOf(user);
      if (!user.email) return refused("USER_NOT_VERIFIED", "Sign in to add people.");
      if (input.relation === "SELF") return refused("DUPLICATE_SELF_PROFILE", "You are there already.");
      const refusal = refusalOfInput(input);
      if (refusal) return refusal;
      const buyerProfile = newProfile(input.name.trim(), input.relation);
      profiles.push(buyerProfile);
      return { buyerProfile };
    },
    buyerProfileUpdate(_, { input }: { input: ProfileInput }, { user }) {
      const buyerProfile = profileOf(user, input.id);
      if (!buyerProfile) return notFound();
      const refusal = refusalOfInput(input);
      if (refusal) return refusal;
      buyerProfile.name = input.name.trim();
      // There is one of the user's own, and it stays that.
      if (buyerProfile.relation !== "SELF" && input.relation !== "SELF") {
        buyerProfile.relation = input.relation;
      }
      return { buyerProfile };
    },
    buyerProfileDelete(_, { profileId }: { profileId: string }, { user }) {
      const profile = profileOf(user, profileId);
      if (!profile) return notFound();
      if (profile.relation === "SELF") {
        return refused("CANNOT_DELETE_SELF_PROFILE", "Your own profile stays.");
      }
      const profiles = profilesOf(user);
      profiles.splice(profiles.indexOf(profile), 1);
      return {};
    },
    buyerProfileMemoryDelete(_, { input }: { input: { profileId: string; handle: string } }, { user }) {
      const profile = profileOf(user, input.profileId);
      if (!profile) return notFound();
      const left = profile.memories.filter(({ handle }) => handle !== input.handle);
      if (left.length === profile.memories.length) {
        return refused("MEMORY_NOT_FOUND", "This is forgotten already.");
      }
      profile.memories = left;
      return {};
    },
    buyerAttributeUpsert(
      _,
      { profileId, attributes }: { profileId: string; attributes: Attribute[] },
      { user },
    ) {
      const buyerProfile = profileOf(user, profileId);
      if (!buyerProfile) return notFound();
      const isTwice = new Set(attributes.map(({ key }) => key)).size < attributes.length;
      const refusal = isTwice
        ? refused("DUPLICATE_KEY", "One thing was said twice.")
        : attributes.map(refusalOfAttribute).find(Boolean);
      if (refusal) return refusal;
      for (const { key, values } of attributes) setAttribute(buyerProfile, key, values);
      return { buyerProfile };
    },
  },
};
export default answers;
