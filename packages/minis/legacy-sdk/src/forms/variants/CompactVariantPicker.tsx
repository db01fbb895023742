import {
  Box,
  Button,
  getVariantFromOptions,
  isDefaultVariant,
  type PickableOption,
  type PickableVariant,
  PressableAnimated,
  QuantityPicker,
  type SelectedOption,
  Text,
} from "@app/minis-sdk";
import { clamp } from "es-toolkit/math/clamp";
import { useState } from "react";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "../../layers/useSheet";
import { DynamicHeightSheetContents } from "./DynamicHeightSheetContents";

interface Props<Variant extends PickableVariant> {
  variants: readonly Variant[];
  productOptions: readonly PickableOption[];
  /** Of the variant to begin with, while `selectedOptions` are of none. */
  initialSelectedOptions?: readonly SelectedOption[] | null;
  /** Of the variant that was reported last. */
  selectedOptions?: readonly SelectedOption[] | null;
  /** With 0 when it was taken out. Without a variant when none has the chosen value. */
  onProductVariantUpdated: (variant: Variant | undefined, quantity: number) => void;
  /** Default: as many as there are. */
  maxQuantity?: number;
}

/** Adds a product to something, in the variant and as often as the shopper likes. */
export function CompactVariantPicker<Variant extends PickableVariant>({
  variants,
  productOptions,
  initialSelectedOptions,
  selectedOptions,
  onProductVariantUpdated,
  maxQuantity,
}: Props<Variant>) {
  const showSheet = useSheet();
  const [quantity, setQuantity] = useState(0);
  const options = productOptions.filter((option) => !isDefaultVariant(option));
  // What was added is what is shown: the same options can come as another list with each answer.
  const variant =
    getVariantFromOptions(selectedOptions ?? [], variants) ??
    getVariantFromOptions(initialSelectedOptions ?? [], variants) ??
    variants[0];
  const chosenValues = options.flatMap(
    ({ name }) => variant?.selectedOptions?.find((each) => each.name === name)?.value ?? [],
  );
  const limitOf = (some?: Variant) => maxQuantity ?? some?.quantityAvailable ?? undefined;

  const { send } = useActions(() => ({
    report(next: Variant | undefined, wanted: number) {
      const most = Math.max(1, limitOf(next) ?? wanted);
      const possible = clamp(wanted, 1, most);
      // Without a variant nothing was added.
      if (next) setQuantity(possible);
      onProductVariantUpdated(next, possible);
    },
    choose: (next?: Variant) => send.report(next, quantity || 1),
    add() {
      if (options.length > 0) {
        showSheet(
          (dismiss) => (
            <DynamicHeightSheetContents
              productOptions={options}
              selectedOptions={variant?.selectedOptions}
              variants={variants}
              onProductVariantUpdated={send.choose}
              dismiss={dismiss}
            />
          ),
          { showCloseButton: false },
        );
      }
      if (quantity === 0) send.choose(variant);
    },
    remove() {
      setQuantity(0);
      onProductVariantUpdated(variant, 0);
    },
  }));

  return (
    <Box gap="xs">
      <PressableAnimated accessible={options.length > 0} disabled={options.length === 0} onPress={send.add}>
        <Text
          testID="variant-options-title"
          variant="caption"
          color="text-tertiary"
          numberOfLines={1}
          ellipsizeMode="tail"
          paddingLeft="xxs"
        >
          {/* Without options it is as high, so that products side by side are level. */}
          {chosenValues.join(", ") || "\u00a0"}
        </Text>
      </PressableAnimated>
      {/* Both are equally high, so that nothing below moves. */}
      <Box minHeight={36} justifyContent="center">
        {quantity > 0 ? (
          <QuantityPicker
            flex={1}
            quantity={quantity}
            maxQuantity={limitOf(variant)}
            onQuantityChange={(next) => send.report(variant, next)}
            onDelete={send.remove}
          />
        ) : (
          <Button variant="tertiary" size="m" text="Add product" onPress={send.add} />
        )}
      </Box>
    </Box>
  );
}
