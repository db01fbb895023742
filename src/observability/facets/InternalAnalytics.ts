/*
 * Hands analytics payloads to the handlers without making the caller wait; screen views and
 * interactions are ordinary payloads marked with a tracking type.
 */
import {
  type Analytics,
  type AnalyticsEvent,
  AnalyticsEventPayloadTypeIdentifier,
  AnalyticsEventTrackingType,
  type AnalyticsHandler,
} from "../types";
import { Facet } from "./Facet";

type Payload = AnalyticsEvent["payload"];

export class InternalAnalytics extends Facet<AnalyticsEvent, AnalyticsHandler> implements Analytics {
  readonly className = "InternalAnalytics";

  track(payload: Payload) {
    void this.deliver({ payload }, (handler, _event, error) => {
      // Anything can be thrown, so a value that is no `Error` is reported by its text.
      const { name, message } = error instanceof Error ? error : { name: "", message: String(error) };
      return { tags: [this.className, handler.className, name], message, error };
    });
  }

  trackScreenView(fields: Payload) {
    // Spread last, so the mark replaces one that the caller's fields may hold.
    this.track({ ...fields, [AnalyticsEventPayloadTypeIdentifier]: AnalyticsEventTrackingType.ScreenView });
  }

  trackUserInteraction(fields: Payload) {
    this.track({ ...fields, [AnalyticsEventPayloadTypeIdentifier]: AnalyticsEventTrackingType.Interaction });
  }
}
