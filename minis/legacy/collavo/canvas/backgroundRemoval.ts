import { useMemo } from "react";
import { type AuthFetch, useAuthContext } from "../backend/AuthProvider";
import { ENDPOINTS } from "../backend/endpoints";
import type { Media } from "./media";

interface RemovalRequest {
  product_gid: string;
  media_gid: string;
  source_cdn_url: string;
}

interface Removal {
  /** "ready", "processing", or why there is none. */
  status: string;
  no_bg_image_cdn_url?: string;
}

const MAX_POLLS = 30;
const PAUSE = 1000;
const TOO_MANY_REQUESTS = 429;

/** Gives what lets the backend begin, once the user's keys are there. */
export function useInitiateBackgroundRemoval() {
  const { authFetch } = useAuthContext();
  return useMemo(
    () =>
      authFetch &&
      (async (request: RemovalRequest) => {
        await post(authFetch, request, "Failed to initiate background removal");
      }),
    [authFetch],
  );
}

/** Gives what waits for a picture without its background, once the user's keys are there. */
export function useRemoveProductBackground() {
  const { authFetch } = useAuthContext();
  return useMemo(
    () => authFetch && ((request: RemovalRequest) => removeBackground(authFetch, request)),
    [authFetch],
  );
}

async function removeBackground(authFetch: AuthFetch, request: RemovalRequest): Promise<Removal> {
  const ask = async (): Promise<Removal> => {
    const failure = "Failed to remove background";
    const answer = await (await post(authFetch, request, failure)).json().catch(() => null);
    if (!answer) throw new Error(failure);
    return answer;
  };
  let removal = await ask();
  for (let polls = 0; removal.status === "processing"; polls += 1) {
    if (polls === MAX_POLLS) throw new Error("Background removal is still processing after maximum retries");
    await new Promise((done) => setTimeout(done, PAUSE));
    removal = await ask();
  }
  if (!/^https?:/.test(removal.no_bg_image_cdn_url ?? ""))
    throw new Error("No background-removed image URL received");
  return removal;
}

async function post(authFetch: AuthFetch, request: RemovalRequest, failure: string) {
  const response = await authFetch(ENDPOINTS.PRODUCT_MEDIA_IMAGES, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(request),
  }).catch((error) => {
    throw new Error(failure, { cause: error });
  });
  if (response.ok) return response;
  if (response.status === TOO_MANY_REQUESTS) throw new Error("Too many requests");
  const answer = await response.json().catch(() => null);
  throw new Error(answer?.message || failure);
}

/** Lets the backend begin with all pictures of a product, so that the user hardly waits later. */
export function preProcessBackgroundRemoval(
  productId: string,
  mediaList: readonly Media[],
  initiate: ReturnType<typeof useInitiateBackgroundRemoval>,
) {
  for (const { id, image } of mediaList) {
    initiate?.({ product_gid: productId, media_gid: id, source_cdn_url: image.url }).catch((error) =>
      console.error("Background removal pre-processing error:", error),
    );
  }
}
