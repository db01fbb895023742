import type { ApolloClient } from "@apollo/client";
import { sharedSlot } from "@/core/state/sharedState";
import { BootAssetsDocument } from "./bootAssets.generated";

/** What `AppBootOverlay` shows. It empties the slot when it is done. */
const bootAsset = sharedSlot("bootAsset", undefined);

/** Asks for the picture or video that is shown at the start, such as during a sale. */
export async function fetchBootAsset(client: ApolloClient) {
  const { data } = await client.query({ query: BootAssetsDocument, fetchPolicy: "no-cache" });
  const asset = data?.bootAssets;
  bootAsset.value = asset?.image?.url || asset?.videoUrl ? asset : undefined;
}
