import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import type { AttributionSource, UserSetAttributionInput } from "@app/schema";
import { useMemo } from "react";
import type { TrackingParams } from "./trackingParams";
import { UserSetAttributionDocument } from "./userSetAttribution.generated";

/** Records at the server how the user came to the app. Fails when the server does not take it. */
async function setAttribution(client: ApolloClient, input: UserSetAttributionInput) {
  const { data } = await client.mutate({ mutation: UserSetAttributionDocument, variables: { input } });
  const [userError] = data?.userSetAttribution?.userErrors ?? [];
  if (userError) throw new Error(userError.message);
}

/** For features that learn by other means than a link how the user came. */
export function useSetAttribution() {
  const client = useApolloClient();
  return useMemo(
    () => ({ setAttribution: (input: UserSetAttributionInput) => setAttribution(client, input) }),
    [client],
  );
}

export const setAttributionFromUtm = (
  client: ApolloClient,
  attributionSource: AttributionSource,
  trackingParams: TrackingParams,
) => setAttribution(client, { attributionSource, ...campaignOf(trackingParams) });

export const isFromCampaign = (trackingParams: TrackingParams) =>
  Object.values(campaignOf(trackingParams)).some(Boolean);

const campaignOf = ({ utmSource, utmMedium, utmCampaign, utmCampaignId, utmContent }: TrackingParams) => ({
  utmSource,
  utmMedium,
  utmCampaign,
  utmCampaignId,
  utmContent,
});
