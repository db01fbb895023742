/*
 * Sends changes of people, their attributes and their memories to the server, and offers a hook
 * for each. A hook binds one of the async functions to the Apollo client. Such a function hands
 * `makeChange` a `send`, which runs the mutation through `mutate`, and a `find`, which tells from
 * the list of profiles whether the change is there. Both give the same shape of payload, so one
 * check after them turns a refusal or a missing payload into a rejection.
 */
import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { BuyerAttributeSource, type BuyerProfileInput } from "@app/schema";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useCallback } from "react";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import type { DisplayAttribute } from "./attributeGroups";
import { BuyerPreferenceApiError } from "./BuyerPreferenceApiError";
import {
  BuyerProfilePreferencesDocument,
  createProfileDocument,
  type createProfileMutation,
  deleteProfileDocument,
  deleteProfileMemoryDocument,
  SaveBuyerAttributesDocument,
  updateProfileDocument,
} from "./buyerProfiles.generated";

type Payload = { userErrors: readonly { message: string }[] } | null | undefined;
type Created = createProfileMutation["buyerProfileCreate"] | undefined;

/** Its answer tells what became of each of the changes. */
const question = { query: BuyerProfilePreferencesDocument, variables: {} };

const done = { userErrors: [] };
/**
 * One objection without a text: a missing payload thus takes the path of a refusal, and the
 * fallback supplies the message.
 */
const NO_ANSWER = [{ message: "" }];

/** Success is an answer without objections. */
function throwRefusal(payload: Payload, fallback: string) {
  // Only the first objection is told. An empty list leaves `refusal` undefined, and nothing is
  // thrown.
  const [refusal] = payload ? payload.userErrors : NO_ANSWER;
  if (refusal) throw new Error(refusal.message || fallback);
}

/** Whatever the answer is, the screens with people ask for them anew: it can also be that somebody is gone. */
async function mutate<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  // `NoInfer` has the variables checked against the mutation's own type, so the cast can drop them
  // here.
  const { data } = await client.mutate<Data>({ mutation: mutation as TypedDocumentNode<Data>, variables });
  // Refusals in `userErrors` are data and get here too; a call that rejects doesn't.
  refetchShown(client, "BuyerProfilePreferences");
  return data;
}

/**
 * Kept outside the function, so that a second call with the same input can find the first.
 */
const lastCreation: LastTry<Created> = {};

async function createBuyerProfile(client: ApolloClient, input: BuyerProfileInput) {
  // Must be read before sending. With Bo, a child, already there under id 2, only a Bo with
  // another id counts as the new one.
  const before = new Set(client.readQuery(question)?.buyerProfiles.map(({ id }) => id));
  const payload = await makeChange(client, {
    send: async (): Promise<Created> =>
      (await mutate(client, createProfileDocument, { input }))?.buyerProfileCreate,
    question,
    find({ buyerProfiles }) {
      const buyerProfile = buyerProfiles.find(
        ({ id, name, relation }) => !before.has(id) && name === input.name && relation === input.relation,
      );
      return buyerProfile && { buyerProfile, userErrors: [] };
    },
    once: { wish: JSON.stringify(input), last: lastCreation },
  });
  throwRefusal(payload, "Failed to create profile");
  // Comes after the refusal check, so that the server's own message is preferred to this one.
  if (!payload?.buyerProfile) throw new Error("No profile returned from mutation");
  return payload.buyerProfile;
}

async function updateBuyerProfile(client: ApolloClient, input: BuyerProfileInput) {
  const payload = await makeChange(client, {
    send: async () => (await mutate(client, updateProfileDocument, { input }))?.buyerProfileUpdate,
    question,
    find({ buyerProfiles }) {
      const buyerProfile = buyerProfiles.find(({ id }) => id === input.id);
      // The id was there before the change, so only the new name and relation together prove it.
      const isUpdated = buyerProfile?.name === input.name && buyerProfile.relation === input.relation;
      return isUpdated ? { buyerProfile, userErrors: [] } : undefined;
    },
  });
  throwRefusal(payload, "Failed to update profile");
  if (!payload?.buyerProfile) throw new Error("No profile returned from mutation");
  return payload.buyerProfile;
}

async function deleteBuyerProfile(client: ApolloClient, profileId: string) {
  const payload = await makeChange(client, {
    send: async (): Promise<Payload> =>
      (await mutate(client, deleteProfileDocument, { profileId }))?.buyerProfileDelete,
    question,
    // Here it is absence that proves success.
    find: ({ buyerProfiles }) => (buyerProfiles.some(({ id }) => id === profileId) ? undefined : done),
  });
  throwRefusal(payload, "Failed to delete profile");
}

async function deleteProfileMemory(client: ApolloClient, profileId: string, handle: string) {
  const payload = await makeChange(client, {
    send: async (): Promise<Payload> =>
      (await mutate(client, deleteProfileMemoryDocument, { input: { profileId, handle } }))
        ?.buyerProfileMemoryDelete,
    question,
    find({ buyerProfiles }) {
      const memories = buyerProfiles.find(({ id }) => id === profileId)?.memories;
      // If the whole person is gone, `memories` is undefined and the memory counts as deleted as
      // well.
      return memories?.some((memory) => memory.handle === handle) ? undefined : done;
    },
  });
  const { userErrors } = payload ?? { userErrors: NO_ANSWER };
  if (!userErrors.length) return;
  // Unlike `throwRefusal`, this tells all objections in one message.
  const messages = userErrors.map(({ message }) => message).join(", ");
  throw new Error(messages || `Failed to delete profile memory ${handle} (profileId: ${profileId})`);
}

/**
 * Sorted, so that XS, L equals L, XS. `map` has made a new array, so sorting leaves the caller's
 * values as they are.
 */
const textsOf = (values: readonly { value: string }[]) => values.map(({ value }) => value).sort();

/** A refusal is a `BuyerPreferenceApiError`. */
async function saveBuyerAttributes(
  client: ApolloClient,
  profileId: string,
  changed: readonly DisplayAttribute[],
) {
  // Whatever source a value had, it is now the profile page. A cleared attribute goes out with an
  // empty list.
  const attributes = changed.map(({ key, values }) => ({
    key,
    values: values.map(({ value }) => ({ value, source: BuyerAttributeSource.PROFILE_PAGE })),
  }));
  const payload = await makeChange(client, {
    send: async (): Promise<Payload> =>
      (await mutate(client, SaveBuyerAttributesDocument, { profileId, attributes }))?.buyerAttributeUpsert,
    question,
    find({ buyerProfiles }) {
      const profile = buyerProfiles.find(({ id }) => id === profileId);
      const isSaved = attributes.every(({ key, values }) => {
        const saved = profile?.attributes.find((attribute) => attribute.key === key);
        // An attribute that the server doesn't list equals a cleared one: both are empty lists.
        return isEqual(textsOf(saved?.values ?? []), textsOf(values));
      });
      // Without the check for `profile`, clearing attributes of somebody who is gone would pass as
      // saved.
      return profile && isSaved ? done : undefined;
    },
  });
  if (!payload) throw new Error("Failed to save attributes");
  if (payload.userErrors.length) {
    throw new BuyerPreferenceApiError(
      "Failed to save attributes",
      payload.userErrors.map(({ message }) => message),
    );
  }
}

/** Gives the change, which rejects unless the server has made it. */
function useChange<Input extends unknown[], Result>(
  change: (client: ApolloClient, ...input: Input) => Promise<Result>,
) {
  const client = useApolloClient();
  // The functions passed in are constants of the module, so the callback stays the same while the
  // client does.
  return useCallback((...input: Input) => change(client, ...input), [client, change]);
}

/** One whose answer was lost isn't created again. */
export const useCreateBuyerProfile = () => useChange(createBuyerProfile);
export const useUpdateBuyerProfile = () => useChange(updateBuyerProfile);
export const useDeleteBuyerProfile = () => useChange(deleteBuyerProfile);
export const useDeleteBuyerProfileMemory = () => useChange(deleteProfileMemory);
export const useSaveBuyerAttributes = () => useChange(saveBuyerAttributes);
