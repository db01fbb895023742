import { Platform } from "react-native";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { sharedSlot } from "@/core/state/sharedState";
import { adAnalytics } from "@/platform/adAnalytics";
import { getCepClickId } from "../attribution/clickIds";
import { getTrackingParamsFromUrl } from "../attribution/trackingParams";
import { useEventTrackingEnabled } from "../consent";
import { useQuillet } from "../useQuillet";
import { getCountryCode } from "./countries";

/** Seven digits, by which the merchants' platform knows the app. */
const API_CLIENT_ID = Number(process.env.EXPO_PUBLIC_API_CLIENT_ID ?? 1000000);

export interface RawCustomerEvent {
  /** The app's own id of the store. */
  rezeId?: string | number | null;
  /** Without it, the store has no analytics to tell. */
  corvaneRezeId?: string | number | null;
  eventId: string;
  eventName: string;
  eventType: string;
  cartToken?: string | null;
  products?: readonly object[];
  totalPrice?: number | null;
  currency?: string | null;
  orderId?: string | null;
  tovoCashCampaignValue?: { amount?: string | null; currencyCode?: string | null } | null;
}

/** Tells a merchant's own analytics what a buyer does with their store in the app, if the buyer agrees. */
export function useRawCustomerEventTracking() {
  const isEnabled = useEventTrackingEnabled();
  const { reportEvent } = useQuillet();
  const { send } = useActions(() => ({
    async rawCustomerEventTrack(event: RawCustomerEvent) {
      if (!isEnabled || !event.corvaneRezeId) return;
      const eventTime = Date.now();
      const deepLink = sharedSlot("deepLink", undefined).peek();
      const campaign = deepLink ? getTrackingParamsFromUrl(deepLink) : {};
      const click = getCepClickId(Platform.OS, campaign);
      reportEvent({
        type: "tovo_raw_customer_event",
        rezeId: safeParseInt(event.corvaneRezeId),
        eventId: event.eventId,
        eventTime,
        eventName: event.eventName,
        eventType: event.eventType,
        schemaName: event.eventType,
        utmSource: campaign.utmSource,
        utmCampaign: campaign.utmCampaign,
        utmMedium: campaign.utmMedium,
        utmContent: campaign.utmContent,
        utmTerm: campaign.utmTerm,
        clickIdType: click?.param === "metaCampaignIds" ? "aem_campaign_ids" : click?.param,
        clickId: click?.value,
        extraFields: JSON.stringify(await extraFieldsOf(event)),
        ipCountryCode: getCountryCode(),
        cartToken: event.cartToken,
        products: event.products?.map((product) => JSON.stringify(product)),
        totalPrice: event.totalPrice,
        currency: event.currency,
        orderId: safeParseIntOrUndefined(event.orderId),
        schemaNamespace: "corvane",
        schemaVersion: 0,
        eventSource: `tovo-${Platform.OS}-app`,
        apiClientId: API_CLIENT_ID,
        internalSource: "tovo-client",
        channel: "TOVO",
        subChannel: `TOVO-${Platform.OS.toUpperCase()}-APP`,
        ccpaEnforced: true,
        gdprEnforced: true,
        clientIdType: "device_id",
      });
    },
  }));
  return send;
}

async function extraFieldsOf({ rezeId, tovoCashCampaignValue: cash }: RawCustomerEvent) {
  return {
    reze_broker_id: rezeId || undefined,
    ...(cash?.amount && {
      tovo_cash_campaign_value_amount: Number.parseFloat(cash.amount),
      tovo_cash_campaign_value_currency: cash.currencyCode || "USD",
    }),
    app_instance_id: (await readAppInstanceId()) || undefined,
  };
}

async function readAppInstanceId() {
  try {
    return await adAnalytics.getAppInstanceId();
  } catch {
    // The event is worth sending without it.
    return undefined;
  }
}
