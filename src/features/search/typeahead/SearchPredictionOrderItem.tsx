import { filterDefined } from "@/core/lib/defined";
import { ProductCollage } from "@/shared/components/images/ProductCollage";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { formatOrderStatus } from "@/shop/orders/status/orderStatus";
import type { PredictedOrderFragment } from "./suggestions.generated";
import { TypeaheadRow, TypeaheadTitle, useTypeaheadPictureSize } from "./TypeaheadRow";

interface Props {
  order: PredictedOrderFragment;
  /** What of the order fits what was typed. */
  title: string;
  onTap: () => void;
}

/** Something that the user has bought. */
export function SearchPredictionOrderItem({ order, title, onTap }: Props) {
  const size = useTypeaheadPictureSize();
  const { maxLines } = useTextScaleSettings();
  const images = filterDefined((order.lineItems?.nodes ?? []).map(({ image }) => image));
  return (
    <TypeaheadRow
      picture={<ProductCollage title={title} images={images} cardWidth={size} aspectRatio={1} />}
      onPress={onTap}
    >
      <TypeaheadTitle>{title}</TypeaheadTitle>
      <Text variant="caption" color="text-tertiary" numberOfLines={maxLines(1)}>
        {filterDefined([formatOrderStatus(order.displayStatus), order.reze?.name]).join(" · ")}
      </Text>
    </TypeaheadRow>
  );
}
