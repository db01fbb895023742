import {
  type PickableVariant,
  VariantOptionsModalView,
  type VariantPickerProps,
  VariantPickerView,
} from "@app/minis-sdk";
import { useSheet } from "../../layers/useSheet";

/** A row for each of a product's options, which opens a sheet with its values. */
export const VariantPicker = <Variant extends PickableVariant>(props: VariantPickerProps<Variant>) => (
  <VariantPickerView {...props} showSheet={useSheet()} Values={VariantOptionsModalView} />
);
