import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import type { AttributionSource, UserSetAttributionInput } from "@app/schema";
import { useMemo } from "react";
import type { TrackingParams } from "./trackingParams";
import { UserSetAttributionDocument } from "./userSetAttribution.generated";

let latest: UserSetAttributionInput | undefined;

/** What was recorded last in this run. */
export const getAttribution = () => latest;

/** Records at the server how the user came to the app. Fails when the server does not take it. */
export async function setAttribution(client: ApolloClient, input: UserSetAttributionInput) {
  const { data } = await client.mutate({ mutation: UserSetAttributionDocument, variables: { input } });
  const [userError] = data?.userSetAttribution?.userErrors ?? [];
  if (userError) throw new Error(userError.message);
  latest = input;
}

const campaignOf = ({ utmSource, utmMedium, utmCampaign, utmCampaignId, utmContent }: TrackingParams) => ({
  utmSource,
  utmMedium,
  utmCampaign,
  utmCampaignId,
  utmContent,
});

export const isFromCampaign = (trackingParams: TrackingParams) =>
  Object.values(campaignOf(trackingParams)).some(Boolean);

export const setAttributionFromUtm = (
  client: ApolloClient,
  { trackingParams, attributionSource }: { trackingParams: TrackingParams; attributionSource: AttributionSource },
) => setAttribution(client, { attributionSource, ...campaignOf(trackingParams) });

/** For features that learn by other means than a link how the user came. */
export function useSetAttribution() {
  const client = useApolloClient();
  return useMemo(
    () => ({ setAttribution: (input: UserSetAttributionInput) => setAttribution(client, input) }),
    [client],
  );
}
