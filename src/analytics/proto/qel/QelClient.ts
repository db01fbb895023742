/*
 * Turns screen views and interactions into event parameters, for a listener or for a direct
 * caller, and ties each interaction to the view it happened on. Converting a view stores a fresh
 * pair of ids under the screen name, and converting an interaction reads the token back, so a
 * screen's view has to be converted before its interactions. Experiment assignments and viewport
 * size come from earlier setter calls and go into later views, not into interactions.
 */
import { randomUUID } from "@/platform/random";
import {
  commerceObjectIdsFromScreenParams,
  webViewPathFromScreenParams,
  webViewUrlFromScreenParams,
} from "./screenParams";

export const QelClientVersion = "2.3.0";

export interface ScreenView {
  screenName: string;
  manifestRouteId?: unknown;
  eventDetailsSensitive?: unknown;
  screenParams?: Record<string, unknown>;
}

export interface Interaction {
  screenName: string;
  interactionType: string;
  trackingName?: string;
  componentType?: string;
  componentValue?: unknown;
  xCoordinate?: number;
  yCoordinate?: number;
  eventDetailsSensitive?: unknown;
}

/**
 * The union follows the return types of the two converters, so a listener can tell the cases apart
 * by the literal type field.
 */
type EventParams = ReturnType<
  QelClient["convertScreenViewToEventParams"] | QelClient["convertInteractionToEventParams"]
>;

interface QelEventListener {
  onEvent(params: EventParams): void;
  onError(failure: { type: "interaction"; error: unknown }): void;
}

/** Knows the latest view of every screen, to which the interactions on it belong. */
export class QelClient {
  private readonly screenViewData = new Map<string, { screenViewToken: string; qelMessageId: string }>();
  private experimentAssignments?: unknown;
  private viewportWidth?: number;
  private viewportHeight?: number;
  private eventListener?: QelEventListener;

  constructor(private readonly app: { application: string; platform: string; applicationVersion: string }) {}

  trackScreenView(view: ScreenView) {
    // The conversion does not depend on a listener: the ids are stored even when nobody is told of
    // the view, so later interactions still find their token.
    const params = this.convertScreenViewToEventParams(view);
    this.eventListener?.onEvent(params);
  }

  trackInteraction(interaction: Interaction) {
    // An interaction without a stored view, or an exception from the listener's onEvent, goes to
    // onError instead of the caller. Without a listener the failure is dropped.
    try {
      const params = this.convertInteractionToEventParams(interaction);
      this.eventListener?.onEvent(params);
    } catch (error) {
      this.eventListener?.onError({ type: "interaction", error });
    }
  }

  convertScreenViewToEventParams({
    screenName,
    manifestRouteId,
    eventDetailsSensitive,
    screenParams,
  }: ScreenView) {
    const view = { qelMessageId: randomUUID(), screenViewToken: randomUUID() };
    // A second view of the same screen name replaces the first: once Home has been viewed twice,
    // interactions on Home carry the second token.
    this.screenViewData.set(screenName, view);
    return {
      type: "screenView" as const,
      payload: {
        qelClientVersion: QelClientVersion,
        application: this.app.application,
        applicationVersion: this.app.applicationVersion,
        platform: this.app.platform,
        eventDetailsSensitive,
        screenName,
        manifestRouteId,
        qelMessageId: view.qelMessageId,
        pageViewToken: view.screenViewToken,
        experimentVariationIds: this.experimentAssignments,
        commerceObjectIds: commerceObjectIdsFromScreenParams(screenParams),
        webviewUrl: webViewUrlFromScreenParams(screenParams),
        webviewPath: webViewPathFromScreenParams(screenParams),
        viewPortHeight: this.viewportHeight,
        viewPortWidth: this.viewportWidth,
      },
    };
  }

  convertInteractionToEventParams(interaction: Interaction) {
    const { screenName, trackingName } = interaction;
    const pageViewToken = this.screenViewToken(screenName);
    // The token is missing when this client has converted no view under exactly this name; an
    // interaction is never given without its view.
    if (!pageViewToken) {
      throw new Error(
        `Screen view token not found for screen name: ${screenName}. Tracking name: ${trackingName}.`,
      );
    }
    return {
      type: "interaction" as const,
      payload: {
        qelMessageId: randomUUID(),
        componentType: interaction.componentType,
        interactionType: interaction.interactionType,
        eventDetailsSensitive: interaction.eventDetailsSensitive,
        xCoord: interaction.xCoordinate,
        yCoord: interaction.yCoordinate,
        pageViewToken,
        interactionElementName: trackingName,
        componentValue: interaction.componentValue,
      },
    };
  }

  screenViewQelMessageId(screenName: string) {
    return this.screenViewData.get(screenName)?.qelMessageId;
  }

  screenViewToken(screenName: string) {
    return this.screenViewData.get(screenName)?.screenViewToken;
  }

  setExperiments(assignments: unknown) {
    this.experimentAssignments = assignments;
  }

  setViewport({ width, height }: { width: number; height: number }) {
    // Fractions are cut off, so a width of 390.7 is reported as 390. Until the first call both
    // sizes are undefined in the view payloads.
    this.viewportWidth = Math.floor(width);
    this.viewportHeight = Math.floor(height);
  }

  setEventListener(listener: QelEventListener) {
    this.eventListener = listener;
  }
}
