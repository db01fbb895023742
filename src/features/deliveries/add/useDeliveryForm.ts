import { useState } from "react";
import type { CarrierToChooseFragment } from "./carriers.generated";

interface DeliveryDraft {
  trackingNumber: string;
  carrier: CarrierToChooseFragment | undefined;
  destinationPostalCode: string;
  deliveryName: string;
}

const EMPTY: DeliveryDraft = {
  trackingNumber: "",
  carrier: undefined,
  destinationPostalCode: "",
  deliveryName: "",
};

export type DeliveryFormState = ReturnType<typeof useDeliveryForm>;

/** What the user says of a package, and what of it the server takes once there is enough. */
export function useDeliveryForm(known: Partial<DeliveryDraft> = {}) {
  const [draft, setDraft] = useState<DeliveryDraft>({ ...EMPTY, ...known });
  const { carrier } = draft;
  const needsPostalCode = !!carrier?.requiresPostalCodeForTracking;
  // The server keeps it, and doesn't tell it.
  const isPostalCodeKnown = carrier?.id === known.carrier?.id;

  const trackingCode = draft.trackingNumber.trim();
  const destinationPostalCode = (needsPostalCode && draft.destinationPostalCode.trim()) || undefined;
  const isComplete =
    !!trackingCode && (!needsPostalCode || isPostalCodeKnown || destinationPostalCode !== undefined);
  return {
    draft,
    change: (part: Partial<DeliveryDraft>) => setDraft((last) => ({ ...last, ...part })),
    needsPostalCode,
    input:
      carrier && isComplete
        ? {
            trackingCode,
            carrier: carrier.id,
            destinationPostalCode,
            name: draft.deliveryName.trim() || undefined,
          }
        : undefined,
  };
}
