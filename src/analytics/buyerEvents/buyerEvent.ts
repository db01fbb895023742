import { dataSharingOptOutSignal, jurisdictionAllowed } from "../consent";
import type { UserIds } from "../payload/userPayload";
import { analyticsSharedPayload } from "../payload/sharedPayload";
import { createGlobalId, type GlobalIdSource } from "../proto/envelope/globalIds";
import { Proto } from "../proto/envelope/messages";
import { nulls } from "./nulls";

type Members = Partial<
  Record<"products" | "rezeId" | "order" | "cartSession" | "checkout" | "tovo", unknown>
>;

export type BuyerEvent = ReturnType<typeof createBuyerEvent>;

/** The kind is the event type's name without its "BUYER_EVENT_TYPE_". */
export const createBuyerEvent = (kind: string, members: Members) =>
  Proto.createBuyerEvent({
    actor: "ACTOR_BUYER",
    eventProducer: "EVENT_PRODUCER_RAW_SOURCE",
    buyer: createBuyer(analyticsSharedPayload.payload),
    ...nulls("eventId", "eventName"),
    eventType: `BUYER_EVENT_TYPE_${kind}`,
    ...nulls("products", "collectionRefs"),
    buyerConsents: createBuyerConsents(),
    ...nulls("rezeId", "apiClient", "utm", "page", "order"),
    ...nulls("facebookPixel", "marketingContext", "collectionContext", "consentTimestamp", "cartSession"),
    ...nulls("allowedPurposes", "cdoEnabled", "tovoAccountUserOptOut", "corvaneBuyerOptOut"),
    ...nulls("objectionToProcessing", "buyerOptOutAdvertising", "corvaneNetworkIntelligence"),
    ...nulls("checkout", "tovo", "metadata"),
    ...members,
  });

function createBuyer({ userId, tovoAccountUuid, email }: UserIds) {
  const tovoUserId = {
    userId: createGlobalId(userId),
    tovoAccountUuid: createGlobalId(tovoAccountUuid),
    hashedTovoAccountUuid: null,
  };
  const emailAddress = { email, hashedEmail: null, obfuscatedEmail: null };
  return {
    buyerIdentities: null,
    userIdentities: [
      { ...noIdentity, tovoUserId },
      ...(email ? [{ ...noIdentity, emailAddress }] : []),
    ],
    ...nulls("persona", "buyerIdentity", "initialBuyerIdentity"),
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
  if (jurisdictionAllowed.peek()) given.push("MARKETING");
  if (dataSharingOptOutSignal.peek() === false) given.push("SALE_OF_DATA");
  return given.map((purpose) => ({
    consentType: `USER_CONSENT_TYPE_${purpose}`,
    ...nulls("consentTime", "consentAgreement"),
  }));
}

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
