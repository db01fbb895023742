import type { AppEvent } from "@/analytics/events";

type EntityEvent = Omit<Extract<AppEvent, { type: "entity_recommendation_clicks" }>, "type"> & {
  adResponseId?: string | null;
  productIds?: readonly string[];
};

const send = (_input: EntityEvent) => undefined;

// TODO(buyer events): sends nothing.
export const useBuyerEvent = () => ({ entityImpression: send, entityClicked: send });
