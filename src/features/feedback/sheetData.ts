import { UserRecommendationContentType } from "@app/schema";
import type { ProductList, Reze } from "@/features/feed/serverTypes";

export const FeedbackAction = { HIDE: "HIDE", REPORT: "REPORT", UNHIDE: "UNHIDE" } as const;
export type FeedbackAction = keyof typeof FeedbackAction;

/** What the user says something about. */
export interface FeedbackItem {
  id: string;
  type: UserRecommendationContentType;
  /** Its page on the web; empty for what has none. */
  itemUrl: string;
  /** Of stores and products. */
  rezeName?: string;
  /** Of product lists. */
  productListName?: string;
  ownerName?: string;
}

interface Store {
  id: string;
  name: string | null;
  websiteUrl?: string | null;
}

export const feedbackItemOf = ({ id, name, websiteUrl }: Store): FeedbackItem => ({
  id,
  type: UserRecommendationContentType.REZE,
  rezeName: name ?? undefined,
  itemUrl: websiteUrl ?? "",
});

/** What the feedback sheet is opened with. Every route of the sheet gets all of it. */
export interface FeedbackSheetData {
  item?: FeedbackItem;
  /** What the reasons are asked for. */
  action?: FeedbackAction;
  /** The page view on which it began. */
  sourcePageViewUuid?: string;
  /** Where the item was met, such as "PRODUCT_RECOMMENDATION". */
  contextualSource?: string;
  /** What the section is about whose menu it is. */
  reze?: Reze;
  productList?: ProductList;
  /** For the section's menu: called once the server has accepted the user's action. */
  onActionComplete?: () => void;
}

export type FeedbackRoute =
  "FeedbackReasonsSheet" | "MoreOptionsSheet" | "SectionOverflowMenu" | "ContentReportNonEUDetailsSheet";

/** Only there the whole page is about what the user no longer wants to see. */
export const shouldNavigateBack = (contextualSource: string | undefined) =>
  contextualSource === "MERCHANT_DETAIL" || contextualSource === "PRODUCT_DETAIL";
