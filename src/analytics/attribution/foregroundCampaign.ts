interface CampaignAttribution {
  utmCampaign?: string;
  utmCampaignId?: string;
  utmContent?: string;
  utmMedium?: string;
  utmSource?: string;
}

let campaign: CampaignAttribution | undefined;

/** The campaign whose link the user has just opened. The page that it leads to reports it, then clears it. */
export const getForegroundCampaignAttribution = () => campaign;

export function setForegroundCampaignAttribution(opened: CampaignAttribution) {
  campaign = opened;
}

export function consumeAndClearForegroundCampaignAttribution() {
  const consumed = campaign;
  campaign = undefined;
  return consumed;
}
