import type { ImageRecord } from "@/shared/components/images/imageRecord";

/** A store whose boosted offer a sheet shows. */
export interface CashOffer {
  reze: {
    id: string;
    name: string;
    visualTheme?: {
      featuredImages?: readonly (ImageRecord | null)[] | null;
      logoImage?: ImageRecord | null;
    } | null;
  };
  /** How many times the usual cash. */
  boostMultiplier: number | string;
  /** Of a sponsored place. */
  adResponseId?: string | null;
  campaignCountryCode?: string | null;
  offerHandle?: string | null;
  boostCampaignHandle?: string | null;
}
