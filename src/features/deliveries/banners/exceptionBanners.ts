import type { DeliveryExceptionSubType, DeliveryExceptionType } from "@app/schema";

export interface ExceptionBanner {
  /** Of its texts. Those that tell where a package was left share a title. */
  name: string;
  title?: string;
  /** What its button leads to. Without one the user can't do anything. */
  button?: "manage" | "carrier";
  /** It shows the weather. */
  isWeather?: boolean;
}

const only = (name: string, button?: ExceptionBanner["button"]): ExceptionBanner => ({ name, button });
const leftAt = (name: string): ExceptionBanner => ({ name, title: "Delivered" });

const byType: Partial<Record<DeliveryExceptionType, ExceptionBanner>> = {
  ADDRESS_UPDATED: only("AddressUpdated", "manage"),
  BUYER_INFORMATION_REQUIRED: only("BuyerInformationRequired", "manage"),
  CUSTOMS_PAYABLE: only("CustomsPaymentRequired", "manage"),
  DAMAGED: only("Damaged"),
  PARCEL_AT_PICKUP_POINT: only("ParcelAtPickupPoint"),
  PARCEL_REROUTED: only("Rerouted"),
  PAYMENT_CHARGES_REQUIRED: only("PaymentRequired", "manage"),
  UNDELIVERED_AND_DISPOSED_OF: only("DisposedOf", "carrier"),
  UNDELIVERED_AND_RETURNED_TO_SENDER: only("ReturnedToSender", "carrier"),
};

const bySubType: Partial<Record<DeliveryExceptionSubType, ExceptionBanner>> = {
  ADDRESS_AND_CUSTOMS_DELAY: only("DelayAddressAndCustoms"),
  ATTEMPTED_DELIVERY_RECIPIENT_ACTION_REQUIRED: only("AttemptedDeliveryActionRequired", "manage"),
  ATTEMPTED_DELIVERY_WILL_BE_RETRIED: only("AttemptedDeliveryRetry"),
  CARRIER_OPERATIONS_DELAY: only("DelayCarrierIssues"),
  DELIVERED_TO_FRONT_DOOR_OR_PORCH: leftAt("DeliveredToFrontDoorOrPorch"),
  DELIVERED_TO_MAIL_BOX: leftAt("DeliveredToMailbox"),
  DELIVERED_TO_MAIL_ROOM: leftAt("DeliveredToMailRoom"),
  DELIVERED_TO_NEIGHBOR: leftAt("DeliveredToNeighbor"),
  DELIVERED_TO_PO_BOX: leftAt("DeliveredToPOBox"),
  DELIVERED_TO_SAFE_LOCATION: leftAt("DeliveredToSafeLocation"),
  NO_REASON_PROVIDED: only("DelayNoReasonProvided"),
  PROCESSING_AND_CLEARANCE_DELAY: only("DelayProcessingAndClearance"),
  RECIPIENT_AND_OR_SCHEDULING_ISSUES_DELAY: only("DelaySchedulingIssues"),
  WEATHER_DELAY: { name: "WeatherExceptionBanner", isWeather: true },
};

interface Exception {
  type: DeliveryExceptionType | null;
  subType: DeliveryExceptionSubType | null;
}

/** What to say of something that happened to a package. Nothing for kinds that the app doesn't know. */
export function exceptionBanner({ type, subType }: Exception, isHere: boolean): ExceptionBanner | undefined {
  // Nobody has to pay again, or to wait for what has come.
  if (subType === "PAYMENT_RECEIVED" || (isHere && type === "DELAYED")) return undefined;
  const banner = (type && byType[type]) ?? (subType ? bySubType[subType] : undefined);
  // For whatever reason, the package comes later.
  return banner ?? (type === "DELAYED" ? bySubType.NO_REASON_PROVIDED : undefined);
}
