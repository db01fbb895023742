const NAME = "TimeoutError";

export class AssetTimeoutError extends Error {
  override name = NAME;

  constructor() {
    super("Timed out while loading asset");
  }
}

/** Whether a picture or video was only too slow. */
export const isAssetTimeoutError = (error: { name?: string } | null | undefined) => error?.name === NAME;
