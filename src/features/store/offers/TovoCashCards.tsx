import type { CashAnnouncement } from "@/features/store/cash-offer/cashAnnouncements";
import { TovoCashBaseCard } from "./TovoCashBaseCard";

interface Props {
  announcement: Pick<CashAnnouncement, "title"> & { details?: CashAnnouncement["details"] };
  isFeatured?: boolean;
}

/** A share of the order comes back. */
export const TovoCashCashbackCard = ({ announcement: { title, details }, isFeatured }: Props) => (
  <TovoCashBaseCard title={title} subtitle={details?.body || undefined} isFeatured={isFeatured} />
);

/** A fixed sum comes back, or is taken off. */
export const TovoCashBoostCampaignCard = ({ announcement: { details }, isFeatured }: Props) => (
  <TovoCashBaseCard
    title={details?.title ?? ""}
    subtitle={details?.body || undefined}
    isFeatured={isFeatured}
  />
);
