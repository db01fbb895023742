import { useApolloClient } from "@apollo/client/react";
import { completeStagedUploads, createStagedUploads } from "@/network/uploads/stagedUploads";

/** The mini posts its pictures to the places itself. */
export function useTovoActionImageUpload() {
  const client = useApolloClient();
  return {
    async createImageUploadLink({ input }: { input: { mimeType: string; fileSize: number }[] }) {
      const { targets, error } = await createStagedUploads(client, input);
      if (error) throw error;
      return { targets };
    },
    async completeImageUpload({ resourceUrls }: { resourceUrls: string[] }) {
      const { files, error } = await completeStagedUploads(client, resourceUrls);
      if (error) throw error;
      return { files };
    },
  };
}
