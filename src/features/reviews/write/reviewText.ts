import { t } from "@/core/i18n/translator";

export const REVIEW_TEXT_MAX_LENGTH = 1000;

/** What is wrong with a review's text; empty for a good one. */
export const messageOf = (text: string) =>
  text.trim().length > REVIEW_TEXT_MAX_LENGTH
    ? t("Reviews.Form.Validation.TextLengthExceeded", { count: text.length - REVIEW_TEXT_MAX_LENGTH })
    : "";

interface Order {
  lineItems: { nodes: readonly { id: string; reviewableStatus: string | null }[] } | null;
}

/** Which of the order's things it is, counting the reviewed ones. */
export function reviewStatusLine(order: Order | null | undefined, lineItemId: string) {
  const items = order?.lineItems?.nodes ?? [];
  const reviewed = items.filter(
    ({ id, reviewableStatus }) => reviewableStatus === "REVIEWED" && id !== lineItemId,
  );
  return t("Reviews.Form.Headings.ReviewStatusLineV2", {
    currentIndex: reviewed.length + 1,
    totalItems: items.length,
  });
}

/** What can be reviewed next. */
export const nextToReview = (order: Order | null | undefined, lineItemId: string) =>
  order?.lineItems?.nodes.find(
    ({ id, reviewableStatus }) => id !== lineItemId && reviewableStatus === "REVIEWABLE",
  );
