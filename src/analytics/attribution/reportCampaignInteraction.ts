import type { ApolloClient } from "@apollo/client";
import { ClickIdTypeEnum } from "@app/schema";
import { bugsnag } from "@/core/crash/bugsnag";
import { CampaignInteractionAddDocument } from "./campaignInteractionAdd.generated";

interface AdClick {
  clickIdType: ClickIdTypeEnum;
  clickId: string;
}

/** Tells the server of a click on an ad. Never fails. */
export async function reportCampaignInteraction(client: ApolloClient, { clickIdType, clickId }: AdClick) {
  try {
    const { data } = await client.mutate({
      mutation: CampaignInteractionAddDocument,
      variables: {
        clickId: clickIdType === ClickIdTypeEnum.FBC ? createFbcFromClickId(clickId) : clickId,
        clickIdType,
      },
    });
    const [userError] = data?.campaignInteractionAdd?.userErrors ?? [];
    if (userError) throw new Error(userError.message);
  } catch (error) {
    bugsnag.error(error);
  }
}

/** The form in which the ad network's own web pages keep its click ids. */
const createFbcFromClickId = (clickId: string) => `fb.1.${Date.now()}.${clickId}`;
