import { useMinisParams, useTovoActions } from "@app/minis-legacy-sdk";
import { useEffect, useMemo } from "react";

/** The key for the store's album, and the photo that was pressed. Null where the app's page doesn't tell. */
export function useStartupParams() {
  const { entryPoint, entryPointParams } = useMinisParams();
  const { showErrorToast } = useTovoActions();
  const text = entryPointParams?.externalID || entryPoint?.collectionItems?.[0]?.externalId;
  const { isReadable, apiKey, albumPhotoId } = useMemo(() => read(text), [text]);

  useEffect(() => {
    if (isReadable) return;
    // Without the error, which quotes the text: the key stands in it.
    console.error("Error parsing startup params");
    void showErrorToast({ message: "Error parsing startup params" });
  }, [isReadable, showErrorToast]);

  return { apiKey, albumPhotoId, rezeId: entryPointParams?.rezeGID ?? null };
}

function read(text: string | null | undefined) {
  const params = { isReadable: true, apiKey: textOf(undefined), albumPhotoId: textOf(undefined) };
  if (!text) return params;
  try {
    const { apiKey, albumPhotoId } = Object(JSON.parse(text));
    return { ...params, apiKey: textOf(apiKey), albumPhotoId: textOf(albumPhotoId) };
  } catch {
    return { ...params, isReadable: false };
  }
}

const textOf = (value: unknown) => (value === undefined ? null : String(value));
