import { useApolloClient } from "@apollo/client/react";
import { UserRecommendationContentType } from "@app/schema";
import { WEB_SITES } from "@/core/endpoints";
import { FeedbackAction } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";
import { MiniContentDocument } from "./actions.generated";

/** Lets the user report what somebody has made in a mini. */
export function useTovoActionShowFeedbackSheet() {
  const client = useApolloClient();
  const { showSheet } = useFeedbackSheet();
  return async ({ publicId }: { publicId: string }) => {
    const { data } = await client.query({ query: MiniContentDocument, variables: { publicId } });
    const [content] = data?.minisContent ?? [];
    if (!content) throw new Error(`There is no content ${publicId}`);
    const item = {
      id: content.id,
      itemUrl: `${WEB_SITES.app}/mc/${encodeURIComponent(publicId)}`,
      type: UserRecommendationContentType.MINIS_CONTENT,
    };
    showSheet({ data: { item, action: FeedbackAction.REPORT }, initialRoute: "FeedbackReasonsSheet" });
  };
}
