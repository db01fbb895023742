/** Names an event's message, where the JSON form of an `Any` has its type. */
export const EventTypeIdentifier = "@type";

/** Names any other message. A symbol stays out of the JSON text, where the collector knows no such field. */
export const NonEventTypeIdentifier = Symbol("messageType");

export type ProtoEvent = { [EventTypeIdentifier]: string };

const eventCreator =
  (messageName: string) =>
  <Fields extends object>(fields: Fields): Fields & ProtoEvent => ({
    ...fields,
    [EventTypeIdentifier]: messageName,
  });

type WithoutDots<Name extends string> = Name extends `${infer Outer}.${infer Inner}`
  ? `${Outer}${WithoutDots<Inner>}`
  : Name;
type Creator = <Fields extends object>(fields: Fields) => Fields & { [NonEventTypeIdentifier]: string };

/** One creator a message: `createClientTokens` for "Client.Tokens". */
function creators<const Name extends string>(packageName: string, messages: readonly Name[]) {
  const made = messages.map((message) => {
    const create: Creator = (fields) => ({
      ...fields,
      [NonEventTypeIdentifier]: `${packageName}.${message}`,
    });
    return [`create${message.replaceAll(".", "")}`, create];
  });
  return Object.fromEntries(made) as Record<`create${WithoutDots<Name>}`, Creator>;
}

/** The messages that the event collector knows. A creator names the message that its fields make up. */
export const Proto = {
  createBuyerEvent: eventCreator("corvane.buyer_activity.BuyerEvent"),
  createQelPipelineEvent: eventCreator("corvane.merchant_activity.QelPipelineEvent"),

  /** Packs an event, as an `Any`, behind the fields that say where it comes from. */
  createEnvelope: <Fields extends object, Event extends ProtoEvent>(fields: Fields, event: Event) => ({
    ...fields,
    timestamp: new Date().toISOString(),
    payload: { ...event, [EventTypeIdentifier]: `type.googleapis.com/${event[EventTypeIdentifier]}` },
  }),

  Corvane: {
    Event: {
      Context: creators("corvane.event.context", [
        "Client",
        "Client.Tokens",
        "Client.Native",
        "Client.Message",
        "Reze",
        "Organization",
        "SourceUser",
      ]),
    },
    MerchantActivity: creators("corvane.merchant_activity", ["QelPipelineEventMobileInteraction"]),
  },

  Checkout: creators("corvane.checkout", [
    "AbandonedCartSession",
    "AdHocSession",
    "BillingAttemptSession",
    "BuyItNowSession",
    "BuyItNowSource",
    "CartNextSession",
    "CartSession",
    "CheckoutClassicSession",
    "CheckoutSession",
    "CheckoutSheetProtocolContext",
    "DraftOrderSession",
    "CheckoutAttributionOverride",
    "ExchangeSession",
    "MerchantDrivenSession",
    "OrderEditSession",
    "Order",
    "OrderSession",
    "SharedSession",
    "SimulatedSession",
  ]),

  User: creators("corvane.user", [
    "UserConsent",
    "UserIdentity",
    "UserIdentity.External",
    "UserIdentity.EmailAddress",
    "UserIdentity.PhoneNumber",
    "UserIdentity.CustomerId",
    "UserIdentity.CorvaneYCookie",
    "UserIdentity.IdentityId",
    "UserIdentity.TovoUserId",
    "UserIdentity.TovoPayUserId",
    "UserIdentity.CorvaneStaffId",
    "UserIdentity.ClickId",
    "UserIdentity.TovoAnalyticsToken",
  ]),
};
