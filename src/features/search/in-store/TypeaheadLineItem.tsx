import { t } from "@/core/i18n/translator";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { Text } from "@/shared/components/text/Text";
import type { TermListItem } from "../modular/searchModules";
import { SearchPredictionItem } from "../typeahead/SearchPredictionItem";
import { TypeaheadRow, TypeaheadTitle, useTypeaheadPictureSize } from "../typeahead/TypeaheadRow";

interface Props {
  item: TermListItem;
  /** What the user has typed. */
  typed: string;
  index: number;
  onPress: () => void;
}

/** A term, a collection or a product of a store. */
export function TypeaheadLineItem({ item, typed, index, onPress }: Props) {
  const size = useTypeaheadPictureSize();
  switch (item.type) {
    case "term":
      return <SearchPredictionItem item={item.term} query={typed} index={index} onTap={onPress} />;
    case "collection":
      return (
        <TypeaheadRow picture={<LineItemImage image={item.image} imageSize={size} />} onPress={onPress}>
          <Text variant="captionMedium" color="text-tertiary">
            {t("Discovery.ModularSearch.Collection")}
          </Text>
          <TypeaheadTitle>{item.title}</TypeaheadTitle>
        </TypeaheadRow>
      );
    case "product": {
      const { image, title, price } = item.product;
      return (
        <TypeaheadRow picture={<LineItemImage image={image} imageSize={size} />} onPress={onPress}>
          <TypeaheadTitle>{title}</TypeaheadTitle>
          <Text variant="captionBold">{price}</Text>
        </TypeaheadRow>
      );
    }
  }
}
