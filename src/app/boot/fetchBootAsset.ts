import type { ApolloClient } from "@apollo/client";
import { sleep } from "@/core/lib/sleep";
import { sharedSlot } from "@/core/state/sharedState";
import { prefetchImage } from "@/shared/components/images/prefetchImage";
import { BootAssetsDocument } from "./bootAssets.generated";

/** What `AppBootOverlay` shows. It empties the slot when it is done. */
const bootAsset = sharedSlot("bootAsset", undefined);

/** Asks for the picture or video that is shown at the start, such as during a sale. After `patience` it is too late. */
export async function fetchBootAsset(client: ApolloClient, patience: number) {
  bootAsset.value = (await Promise.race([loadBootAsset(client), sleep(patience)])) ?? undefined;
}

async function loadBootAsset(client: ApolloClient) {
  const { data } = await client.query({ query: BootAssetsDocument, fetchPolicy: "no-cache" });
  const asset = data?.bootAssets;
  if (asset?.videoUrl) return asset;
  // Without the picture itself, an empty page would stand between the start and the first screen.
  return asset?.image?.url && (await prefetchImage(asset.image.url)) ? asset : undefined;
}
