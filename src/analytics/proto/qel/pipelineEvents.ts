/*
 * Builds the collector's message for an analytics event: QelClient converts the event first, then
 * the converted values are laid over a template of nulls. Views and interactions have to go
 * through the same client, because converting a view stores the token that a later interaction on
 * that screen sends as its session id. Both kinds become the same message type and differ in the
 * event type and in the fields they fill.
 */
import {
  type AnalyticsEvent,
  AnalyticsEventPayloadTypeIdentifier,
  AnalyticsEventTrackingType,
} from "@/observability/types";
import { Proto, type ProtoEvent } from "../envelope/messages";
import type { Interaction, QelClient, ScreenView } from "./QelClient";

/** The collector gets every field, in this order. */
const emptyEvent = {
  merchantEventId: null,
  eventType: null,
  httpStatusCode: null,
  experimentVariationId: null,
  handle: null,
  privacyUrl: null,
  privacyComplianceZone: null,
  privacyApiVersion: null,
  privacyConsentedAll: null,
  privacyEnforcementType: null,
  errorMessage: null,
  application: null,
  qelClientVersion: null,
  qelServerVersion: null,
  sessionId: null,
  publishTime: null,
  pageviewViewedAt: null,
  pageviewConsentedAll: null,
  pageviewComplianceZone: null,
  commerceObjectIds: null,
  signupFunnelUuid: null,
  isCorvaneMerchant: null,
  isSoftNavigation: null,
  mobileScreenViewExtraMetadata: null,
  pageviewExtraMetadata: null,
  form: null,
  click: null,
  componentViewability: null,
  mobileInteraction: null,
  webVitals: null,
  visibilityChange: null,
  scroll: null,
};

/** The message to send for an event of the analytics facet. What is neither view nor interaction is one already. */
export function buildEventPayload(qel: QelClient, { payload }: Pick<AnalyticsEvent, "payload">): ProtoEvent {
  switch (payload[AnalyticsEventPayloadTypeIdentifier]) {
    case AnalyticsEventTrackingType.ScreenView:
      return createQelScreenViewPayload(qel, payload as unknown as ScreenView & { routeId?: unknown });
    case AnalyticsEventTrackingType.Interaction:
      return createQelInteractionPayload(qel, payload as unknown as Interaction);
    default:
      return payload as unknown as ProtoEvent;
  }
}

export function createQelScreenViewPayload(qel: QelClient, payload: ScreenView & { routeId?: unknown }) {
  // The route id is handed over under the name the client reads. It comes after the spread, so it
  // wins over a manifestRouteId in the payload.
  const view = qel.convertScreenViewToEventParams({ ...payload, manifestRouteId: payload.routeId }).payload;
  // Overwriting a key that the spread has already set keeps its position, so the order of the
  // template survives whatever the order of the lines below it.
  return Proto.createQelPipelineEvent({
    ...emptyEvent,
    merchantEventId: view.qelMessageId,
    eventType: "qel_page_view",
    experimentVariationId: view.experimentVariationIds ?? null,
    application: view.application,
    qelClientVersion: view.qelClientVersion,
    sessionId: view.pageViewToken,
    commerceObjectIds: view.commerceObjectIds,
  });
}

export function createQelInteractionPayload(qel: QelClient, payload: Interaction) {
  // Throws when the screen has no converted view. Nothing here catches that, unlike in
  // trackInteraction, so the error reaches the caller of buildEventPayload.
  const interaction = qel.convertInteractionToEventParams(payload).payload;
  // The fallbacks use ?? so that a tap at x 0 keeps its 0; just null and undefined become null.
  return Proto.createQelPipelineEvent({
    ...emptyEvent,
    merchantEventId: interaction.qelMessageId,
    eventType: interaction.interactionType,
    sessionId: interaction.pageViewToken,
    mobileInteraction: Proto.Corvane.MerchantActivity.createQelPipelineEventMobileInteraction({
      elementName: interaction.interactionElementName ?? null,
      componentType: interaction.componentType ?? null,
      componentValue: interaction.componentValue ?? null,
      xCoord: interaction.xCoord ?? null,
      yCoord: interaction.yCoord ?? null,
      extraMetadata: interaction.eventDetailsSensitive ?? null,
    }),
  });
}
