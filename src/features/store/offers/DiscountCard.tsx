import { t } from "@/core/i18n/translator";
import { BaseCard } from "./BaseCard";
import { type OfferConstraint, renderReadableDate } from "./constraintTexts";

interface Props {
  title: string;
  code?: string | null;
  constraints?: readonly OfferConstraint[] | null;
}

/** A discount for those who type its code at checkout. */
export const DiscountCard = ({ title, code, constraints }: Props) => (
  <BaseCard
    title={title}
    code={code}
    subtitle={constraints?.map(({ type, text }) =>
      type === "EXPIRY"
        ? t("Marketing.DiscountCard.Expires", { date: renderReadableDate(text ?? "") })
        : (text ?? ""),
    )}
  />
);
