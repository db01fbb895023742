import type { AppEvent } from "@/analytics/events";
import { useQuillet } from "@/analytics/useQuillet";
import { useActions } from "@/core/state/hooks";

type Reported<Kind extends AppEvent["type"]> = Omit<
  Extract<AppEvent, { type: Kind }>,
  "type" | "entityFeatures"
>;
type Features = Record<string, unknown>;

/** Reports what of the user's orders is seen and pressed, with the page and the one before it. */
export function useOrderEntityReporting() {
  const { reportEvent, page } = useQuillet();
  const cameFrom = () => ({
    referralType: page.getReferralPageType(),
    referralValue: page.getReferralPageValue(),
  });
  return useActions(() => ({
    reportImpression(about: Reported<"order_entity_impression">, features?: Features) {
      const entityFeatures = asText(features);
      reportEvent({ type: "order_entity_impression", ...cameFrom(), ...about, entityFeatures });
    },
    reportInteraction(about: Reported<"order_entity_interaction">, features?: Features) {
      const entityFeatures = asText(features);
      reportEvent({ type: "order_entity_interaction", ...cameFrom(), ...about, entityFeatures });
    },
  })).send;
}

/** What is known of them. */
function asText(features: Features = {}) {
  const known = Object.entries(features).filter(([, value]) => value !== null && value !== undefined);
  return known.length ? JSON.stringify(Object.fromEntries(known)) : undefined;
}
