import { useErrorToast, useFalAi } from "@app/minis-sdk";

export function useBackgroundRemover() {
  const fal = useFalAi();
  const { showErrorToast } = useErrorToast();

  /** The address of the person alone, or of the photo as it was. Never fails. */
  async function handleProcessRemoveBackground(image_url: string): Promise<string> {
    try {
      const { data } = await fal.subscribe<{ image?: { url?: string } }>("fal-ai/birefnet/v2", {
        input: { image_url },
        mode: "polling",
        pollInterval: 1000,
      });
      return data.image?.url || image_url;
    } catch (error) {
      console.log("The photo keeps its background:", error);
      void showErrorToast({ message: "Failed to remove background Fal API" });
      return image_url;
    }
  }
  return { handleProcessRemoveBackground };
}
