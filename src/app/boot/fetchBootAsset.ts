import type { ApolloClient } from "@apollo/client";
import { sleep } from "@/core/lib/sleep";
import { sharedSlot } from "@/core/state/sharedState";
import { BootAssetsDocument } from "./bootAssets.generated";

/** What `AppBootOverlay` shows. It empties the slot when it is done. */
const bootAsset = sharedSlot("bootAsset", undefined);

/** Asks for the picture or video that is shown at the start, such as during a sale. After `patience` it is too late. */
export async function fetchBootAsset(client: ApolloClient, patience: number) {
  const answer = await Promise.race([
    client.query({ query: BootAssetsDocument, fetchPolicy: "no-cache" }),
    sleep(patience),
  ]);
  const asset = answer?.data?.bootAssets;
  bootAsset.value = asset?.image?.url || asset?.videoUrl ? asset : undefined;
}
