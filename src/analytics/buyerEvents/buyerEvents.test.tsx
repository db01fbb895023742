/*
 * Drives buyer events from the hook's senders to `Observability.analytics.track` and checks the
 * messages that arrive there. Consent, user and `pageType` are module state that outlives a test:
 * the first test starts without consent and grants it, and the later ones count on their events
 * leaving at once. The order of the tests therefore matters.
 */
import { CheckoutStatus, CountryCode } from "@app/schema";
import { act, render, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { AppState, type AppStateStatus } from "react-native";
import { CurrentPageContext, DEFAULT_CURRENT_PAGE_CONTEXT } from "@/core/currentPage/context";
import { Observability } from "@/observability/client";
import {
  dataSharingOptOutSignal,
  dataSharingQueryCompleted,
  jurisdictionQueryCompleted,
  jurisdictionSignal,
} from "../consent";
import { analyticsSharedPayload } from "../payload/sharedPayload";
import { analyticsReporter } from "../quillet/pipeline/reporter";
import { PageType } from "../vocabulary";
import { ActivityReporting } from "./ActivityReporting";
import type { BuyerEvent } from "./buyerEvent";
import { createMoney } from "./products";
import { useBuyerEvent } from "./useBuyerEvent";

let pageType: PageType = PageType.Store;
const page = {
  ...DEFAULT_CURRENT_PAGE_CONTEXT,
  // Read at each call, so a test changes the page by assigning `pageType`, without rendering
  // again.
  getPageType: () => pageType,
  getPageValue: () => "7",
  getPageViewUuid: () => "view-1",
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <CurrentPageContext value={page}>{children}</CurrentPageContext>
);
const senders = async () => (await renderHook(useBuyerEvent, { wrapper })).result.current;

/**
 * Neither spy replaces anything: calls are recorded and still reach the real method.
 */
const setCurrentScreen = jest.spyOn(Observability.globals, "setCurrentScreen");
const track = jest.spyOn(Observability.analytics, "track");
const sent = () => track.mock.calls.map(([event]) => event as BuyerEvent & Record<string, never>);
const lastSent = () => sent().at(-1);

// Forgets the recorded calls only; the spies themselves and the consent given earlier remain.
beforeEach(() => {
  track.mockClear();
  setCurrentScreen.mockClear();
});

test("events wait for the buyer's consent, and leave in order, each with its own page", async () => {
  await analyticsSharedPayload.prepare;
  analyticsSharedPayload.setUser({ userId: 42, tovoAccountUuid: "ada-uuid", email: "ada@example.com" });
  const { pageViewed, storeFollowAction, checkoutUpdated } = await senders();

  // The second argument replaces the page from the context. Its empty value must leave the screen
  // without params, as checked below.
  pageViewed({ previousPageType: "home" }, { pageType: PageType.Product, pageValue: "" });
  // Nothing that a feature reports may hold up the others.
  checkoutUpdated({ checkoutStatus: CheckoutStatus.created, products: undefined as never });
  storeFollowAction({ action: "follow", brokerId: 7 });
  // The page changes while the events wait. The follow must still name the store page, where it
  // was reported.
  pageType = PageType.Agent;
  // Only one of the two answers is in after this, which must not let anything out.
  jurisdictionSignal.value = CountryCode.DE;
  jurisdictionQueryCompleted.value = true;
  expect(track).not.toHaveBeenCalled();

  // The choice is set before its query is marked as completed, because completion releases the
  // waiting events and their consents are read then.
  dataSharingOptOutSignal.value = false;
  dataSharingQueryCompleted.value = true;
  const [viewed, followed] = sent();
  // Two of three: the checkout without products fails to become an event, yet the follow behind it
  // still leaves.
  expect(sent()).toHaveLength(2);
  expect(viewed).toMatchObject({
    "@type": "corvane.buyer_activity.BuyerEvent",
    eventType: "BUYER_EVENT_TYPE_PAGE_VIEWED",
    buyer: {
      userIdentities: [
        { tovoUserId: { userId: "42", tovoAccountUuid: "ada-uuid" }, emailAddress: null },
        { tovoUserId: null, emailAddress: { email: "ada@example.com" } },
      ],
    },
    tovo: { brokerId: null, pageViewedEvent: { previousPageType: "home" }, entityEvent: null },
  });
  // Numeric ids go out as strings, here 7 as "7".
  expect(followed?.tovo).toMatchObject({ brokerId: "7", storeFollowEvent: { action: "follow" } });
  // The screen is set for the failed checkout too, hence three calls for two events.
  expect(setCurrentScreen.mock.calls.flat()).toEqual([
    { name: "product", token: "view-1", params: undefined },
    expect.anything(),
    { name: "store", token: "view-1", params: { screenValue: "7" } },
  ]);

  // The default is worked out at each call, so `consents()` looks at the latest event.
  const consents = (event = lastSent()) =>
    event?.buyerConsents.map(({ consentType }) => consentType.replace("USER_CONSENT_TYPE_", ""));
  // Germany allows no marketing, while the explicit false permits the sale of data.
  expect(consents()).toEqual(["ANALYTICS", "PREFERENCES", "SALE_OF_DATA"]);
  // Somebody else signs in, whose choice is not known yet.
  analyticsSharedPayload.clearUserId();
  jurisdictionSignal.value = CountryCode.US;
  storeFollowAction({ action: "unfollow", brokerId: 7 });
  // The new country brings marketing in, and the unknown choice takes the sale of data out.
  expect(consents()).toEqual(["ANALYTICS", "PREFERENCES", "MARKETING"]);
  // The email went with the user, which leaves the entry with the ids.
  expect(lastSent()?.buyer.userIdentities).toHaveLength(1);
});

test("of an entity only what is missing is null, and nothing else than its own fields is sent", async () => {
  const { entityClicked } = await senders();
  // Quillet's report has these fields and the buyer event does not; the last check makes sure that
  // the heading stays out.
  const alsoForQuillet = { entityHeading: "Mugs", containerId: "c" };
  // `xPos` of 0 must survive, the empty `sectionId` must become null, and a score without an
  // `algorithmId` must leave the whole algorithm null.
  entityClicked({
    ...alsoForQuillet,
    entityId: "12",
    entityType: "product",
    xPos: 0,
    sectionId: "",
    sectionFormat: "gallery",
    algorithmScore: 0.5,
    feedAlgorithmId: "f1",
    corvaneRezeId: 99,
    productIds: [3],
  });
  expect(lastSent()).toMatchObject({
    eventType: "BUYER_EVENT_TYPE_ENTITY_CLICKED",
    rezeId: "99",
    products: [{ product: { id: "3", title: null }, variant: null }],
    tovo: {
      entityEvent: {
        entity: { entityId: "12", entityType: "product", xPos: 0, yPos: null, mediaUrl: null },
        section: { sectionId: null, sectionType: "gallery", sectionYPos: null, candidate: null },
        contentPersonalizationAlgorithm: null,
        feedAlgorithm: { id: "f1", score: null, version: null, inferenceId: null },
        adCampaignId: null,
      },
    },
  });
  expect(JSON.stringify(lastSent())).not.toContain("Mugs");
});

test("a checkout tells how it began, and its order once there is one", async () => {
  const { checkoutUpdated } = await senders();
  const products = [{ productId: 1, productVariantId: 2, quantity: 3, variantPrice: 19.99, currency: "USD" }];
  const checkout = { checkoutType: "continue_to_checkout_deeplinked", corvaneRezeId: 5, products };

  // A created checkout is reported as started. It has no order id yet, so `order` is null as a
  // whole.
  checkoutUpdated({ ...checkout, checkoutStatus: CheckoutStatus.created });
  expect(lastSent()).toMatchObject({
    eventType: "BUYER_EVENT_TYPE_CHECKOUT_STARTED",
    checkout: { checkoutType: "CHECKOUT_TYPE_CONTINUE_TO_CHECKOUT_CLICKED", checkoutId: null },
    order: null,
    products: [
      { quantity: 3, product: { id: "1" }, variant: { id: "2", price: { price: { integerPart: "19" } } } },
    ],
  });
  // No checkout type is given this time, which must come out as the unspecified type and not as
  // null.
  checkoutUpdated({
    checkoutStatus: CheckoutStatus.completed,
    corvaneOrderId: 8,
    corvaneRezeId: 5,
    products,
  });
  expect(lastSent()).toMatchObject({
    eventType: "BUYER_EVENT_TYPE_CHECKOUT_COMPLETED",
    checkout: { checkoutType: "CHECKOUT_TYPE_UNSPECIFIED" },
    order: { id: "8", rezeId: "5" },
  });
});

// 1.005 shows that decimals are cut and not rounded, and 1e-7 that an exponent does not upset the
// split. A negative amount or NaN loses both parts but keeps its currency, whereas "ABC" loses the
// currency and keeps its parts.
test.each([
  [19.99, "USD", "19", 99, "USD"],
  [405.95, "USDC", "405", 95, "USDC"],
  [0.5, "", "0", 50, null],
  [1.005, "ABC", "1", 0, null],
  [1e-7, "EUR", "0", 0, "EUR"],
  [-1, "EUR", null, null, "EUR"],
  [Number.NaN, "EUR", null, null, "EUR"],
])("%d %s is sent as whole and hundredths", (amount, currency, integerPart, fractionalPart, currencyCode) => {
  expect(createMoney(amount, currency)).toEqual({ integerPart, fractionalPart, currencyCode });
});

test("the user's coming and going is told once, and sent before the app may be stopped", async () => {
  // Takes the listener that the component registers, so that the test can play the system's
  // changes of state.
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, "addEventListener").mockImplementation((_type, listener) => {
    change = listener;
    return { remove: () => {} };
  });
  // Reports and flushes share one list, because their order among each other is what counts.
  const transitions: unknown[] = [];
  jest.spyOn(analyticsReporter, "reportEvent").mockImplementation((event) => transitions.push(event));
  jest.spyOn(Observability, "flush").mockImplementation(() => transitions.push("flushed"));

  await render(<ActivityReporting />, { wrapper });
  await act(() => {
    // Four changes make two transitions: "inactive" after "background" and the second "active"
    // bring nothing new.
    for (const state of ["background", "inactive", "active", "active"] as const) change(state);
  });
  const told = (activityTransition: string) => ({ type: "user_activity", activityTransition });
  expect(transitions).toEqual([told("app_launch"), told("inactive"), "flushed", told("active")]);
  // The buyer events must follow the same three transitions as Quillet's reports.
  expect(sent().map(({ tovo }) => tovo)).toMatchObject([
    { appUserActivityEvent: { activityTransition: "app_launch" } },
    { appUserActivityEvent: { activityTransition: "inactive" } },
    { appUserActivityEvent: { activityTransition: "active" } },
  ]);
});
