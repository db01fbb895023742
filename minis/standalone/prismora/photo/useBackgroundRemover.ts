import { checkTrustedDomain, useErrorToast, useFalAi, useMountedRef } from "@app/minis-sdk";

export function useBackgroundRemover() {
  const fal = useFalAi();
  const { showErrorToast } = useErrorToast();
  const isOpen = useMountedRef();

  /** The address of the person alone, or of the photo as it was. Never fails. */
  async function handleProcessRemoveBackground(image_url: string): Promise<string> {
    try {
      const { data } = await fal.subscribe<{ image?: { url?: string } }>("fal-ai/birefnet/v2", {
        input: { image_url },
        mode: "polling",
        pollInterval: 1000,
      });
      const url = data.image?.url;
      return url && checkTrustedDomain(url) ? url : image_url;
    } catch (error) {
      console.log("The photo keeps its background:", error);
      // Who has left the photo doesn't care.
      if (isOpen.current) void showErrorToast({ message: "Failed to remove background Fal API" });
      return image_url;
    }
  }
  return { handleProcessRemoveBackground };
}
