import {
  RezeImpression,
  type RezeImpressionProps,
  useReportRezeAdPress,
} from "@/features/feed/ads/RezeImpression";
import {
  ProductFocusedMerchantCard,
  type ProductFocusedMerchantCardProps,
} from "./ProductFocusedMerchantCard";

type Props<EventData extends object> = ProductFocusedMerchantCardProps & RezeImpressionProps<EventData>;

/** Reports the card, and its store's advertisement if the store pays for its place. */
export function TrackedProductFocusedMerchantCard<EventData extends object>(props: Props<EventData>) {
  const { reze, onRezePress, onProductPress } = props;
  const { reportAdPress } = useReportRezeAdPress(reze);
  return (
    <RezeImpression {...props}>
      <ProductFocusedMerchantCard
        {...props}
        onRezePress={() => {
          reportAdPress();
          onRezePress();
        }}
        onProductPress={(pressed) => {
          reportAdPress();
          onProductPress(pressed);
        }}
      />
    </RezeImpression>
  );
}
