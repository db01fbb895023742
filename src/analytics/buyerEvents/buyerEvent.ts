/*
 * Builds the message that all buyer events share: a template of nulls, overlaid with the user, the
 * event type, the consents and the caller's own members. User and consents are read from shared
 * state at the moment of building, so an event that has to wait should be built only when it may
 * go. `createTovoContext` makes the `tovo` member, in which the slot of the event at hand is
 * filled and the others stay null.
 */
import { dataSharingOptOutSignal, jurisdictionAllowed } from "../consent";
import { analyticsSharedPayload } from "../payload/sharedPayload";
import type { UserIds } from "../payload/userPayload";
import { createGlobalId, type GlobalIdSource } from "../proto/envelope/globalIds";
import { Proto } from "../proto/envelope/messages";
import { nulls } from "./nulls";

/**
 * These are spread last and win over the template. A key given as `undefined` also replaces the
 * null, so pass null for what is missing.
 */
type Members = Partial<
  Record<"products" | "rezeId" | "order" | "cartSession" | "checkout" | "tovo", unknown>
>;

export type BuyerEvent = ReturnType<typeof createBuyerEvent>;

const template = {
  actor: "ACTOR_BUYER",
  eventProducer: "EVENT_PRODUCER_RAW_SOURCE",
  ...nulls("buyer", "eventId", "eventName", "eventType", "products", "collectionRefs", "buyerConsents"),
  ...nulls("rezeId", "apiClient", "utm", "page", "order", "facebookPixel", "marketingContext"),
  ...nulls("collectionContext", "consentTimestamp", "cartSession", "allowedPurposes", "cdoEnabled"),
  ...nulls("tovoAccountUserOptOut", "corvaneBuyerOptOut", "objectionToProcessing"),
  ...nulls("buyerOptOutAdvertising", "corvaneNetworkIntelligence", "checkout", "tovo", "metadata"),
};

/** The kind is the event type's name without its "BUYER_EVENT_TYPE_". */
export const createBuyerEvent = (kind: string, members: Members) =>
  Proto.createBuyerEvent({
    ...template,
    buyer: createBuyer(analyticsSharedPayload.payload),
    eventType: `BUYER_EVENT_TYPE_${kind}`,
    buyerConsents: createBuyerConsents(),
    ...members,
  });

/**
 * Each identity fills one member only, so a user with an email gets two entries, and one without
 * gets just the entry with the ids.
 */
function createBuyer({ userId, tovoAccountUuid, email }: UserIds) {
  const tovoUserId = {
    userId: createGlobalId(userId),
    tovoAccountUuid: createGlobalId(tovoAccountUuid),
    hashedTovoAccountUuid: null,
  };
  const emailAddress = { email, hashedEmail: null, obfuscatedEmail: null };
  return {
    buyerIdentities: null,
    userIdentities: [{ ...noIdentity, tovoUserId }, ...(email ? [{ ...noIdentity, emailAddress }] : [])],
    persona: null,
    buyerIdentity: null,
    initialBuyerIdentity: null,
  };
}

const noIdentity = nulls(
  "tovoUserId",
  "tovoPayUserId",
  "corvaneStaffId",
  "clickId",
  "tovoAnalyticsToken",
  "external",
  "emailAddress",
  "phoneNumber",
  "customerId",
  "corvaneYCookie",
  "identityId",
);

/** Marketing needs a country that allows it; data is sold only after an exact "no" to the opt-out. */
function createBuyerConsents() {
  const given = ["ANALYTICS", "PREFERENCES"];
  // `peek` keeps an effect that builds an event from running again whenever a consent changes.
  if (jurisdictionAllowed.peek()) given.push("MARKETING");
  // Germany with the opt-out answered false gives ANALYTICS, PREFERENCES and SALE_OF_DATA; the US
  // with no answer yet gives MARKETING in place of SALE_OF_DATA.
  if (dataSharingOptOutSignal.peek() === false) given.push("SALE_OF_DATA");
  return given.map((purpose) => ({
    consentType: `USER_CONSENT_TYPE_${purpose}`,
    consentTime: null,
    consentAgreement: null,
  }));
}

/**
 * The keys also type the second parameter of `createTovoContext`, so a new kind of event needs its
 * slot here first.
 */
const slots = nulls(
  "pageViewedEvent",
  "appOpenedEvent",
  "appUserActivityEvent",
  "productFavoriteActionEvent",
  "storeFollowEvent",
  "entityEvent",
  "hideRecommendationEvent",
  "videoPlayerEvent",
);

/** What only this app reports. A broker is a store, by the app's own id. */
export const createTovoContext = (
  brokerId: GlobalIdSource,
  event: Partial<Record<keyof typeof slots, unknown>> = {},
) => ({ brokerId: createGlobalId(brokerId), ...slots, ...event });
