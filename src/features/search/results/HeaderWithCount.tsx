import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Text } from "@/shared/components/text/Text";

interface Props {
  totalCount: number;
  /** Only stores of the network were searched. */
  isInNetwork: boolean;
  isTovoCashOffers: boolean;
}

/** From here on nobody counts. */
const MANY = 10_000;

/** How much was found, and where. */
export function HeaderWithCount({ totalCount, isInNetwork, isTovoCashOffers }: Props) {
  const title = isTovoCashOffers ? "TitleAllExclusiveOffers" : isInNetwork ? "TitleMyShops" : "TitleAll";
  const leading = (
    <Text variant="captionBold" color={isInNetwork && !isTovoCashOffers ? "text-brand" : "text"}>
      {!isInNetwork && totalCount >= MANY
        ? t("DiscoverySearch.SearchResults.Products.TitleAllLeading")
        : t("DiscoverySearch.SearchResults.Products.TitleMyShopsCount", { count: totalCount, totalCount })}
    </Text>
  );
  return (
    <Text variant="caption" color={isInNetwork ? "text-brand" : "text"} textAlign="center">
      {i18nWithReact(`DiscoverySearch.SearchResults.Products.${title}`, {
        [title === "TitleMyShops" ? "myShopsCountLeading" : "titleAllLeading"]: leading,
      })}
    </Text>
  );
}
