import { t } from "@/core/i18n/translator";
import type { BoostedOffer } from "@/features/feed/types";
import { Text } from "@/shared/components/text/Text";
import { useTovoCashBack } from "@/shop/rewards/useTovoCashBack";

const Explanation = ({ explanation }: { explanation: string }) => (
  <Text variant="bodySmall" color="text-secondary">
    {explanation}
  </Text>
);

interface TermsProps {
  campaign: Pick<BoostedOffer, "formattedMinimumOrderValue">;
  rezeName: string;
}

/** Where a store's offer counts, and from which sum on. */
export function TovoCashExplanation({ campaign, rezeName }: TermsProps) {
  const { formattedMinimumOrderValue } = campaign;
  const footer = "Boosts.BoostedShops.StoreOfferSheet.Mixed.Footer";
  return (
    <Explanation
      explanation={
        formattedMinimumOrderValue
          ? t(`${footer}.Minimum`, { rezeName, formattedMinimumOrderValue })
          : t(`${footer}.WithoutMin`, { rezeName })
      }
    />
  );
}

/** Only for users who get cash back. */
export const CashbackExplanation = ({ text }: { text: string }) =>
  useTovoCashBack().formattedRate ? <Explanation explanation={text} /> : null;
