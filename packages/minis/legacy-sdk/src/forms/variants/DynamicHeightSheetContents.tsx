import {
  Box,
  Button,
  getVariantFromOptions,
  type PickableOption,
  type PickableVariant,
  useVariantPicker,
  type VariantPicking,
} from "@app/minis-sdk";
import { useState } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { SelectVariantOption } from "./SelectVariantOption";
import { SelectVariants } from "./SelectVariants";

interface Props<Variant extends PickableVariant> extends VariantPicking<Variant> {
  dismiss: () => void;
}

/** Of the window's height. */
const MAX_SHARE = 0.7;

/** In a sheet: all options of a product, each of which leads to its values and back. */
export function DynamicHeightSheetContents<Variant extends PickableVariant>({
  dismiss,
  ...picking
}: Props<Variant>) {
  const { height } = useWindowDimensions();
  const { pickerOptions, selectedOptions, onSelectedOptionChange, selectVariant } = useVariantPicker(picking);
  const [openOption, setOpenOption] = useState<PickableOption>();

  const clearAll = () => {
    const { variants, selectedOptions: initialOptions } = picking;
    setOpenOption(undefined);
    selectVariant(getVariantFromOptions(initialOptions ?? [], variants) ?? variants[0]);
  };

  return (
    <Box flexShrink={1}>
      <ScrollView key={openOption?.name} style={{ flexGrow: 0, maxHeight: MAX_SHARE * height }}>
        {openOption ? (
          <SelectVariantOption
            option={openOption}
            pickerOptions={pickerOptions}
            onSelectedOptionChange={(chosen) => {
              onSelectedOptionChange(chosen);
              setOpenOption(undefined);
            }}
            dismiss={dismiss}
          />
        ) : (
          <SelectVariants
            productOptions={picking.productOptions}
            selectedOptions={selectedOptions}
            onSelectVariant={setOpenOption}
            dismiss={dismiss}
          />
        )}
      </ScrollView>
      <Box flexDirection="row" gap="s" paddingTop="gutter" paddingHorizontal="gutter">
        <Button style={styles.half} variant="outlined" size="l" text="Clear all" onPress={clearAll} />
        <Button style={styles.half} variant="secondary" size="l" text="Done" onPress={dismiss} />
      </Box>
    </Box>
  );
}

const styles = { half: { flex: 1 } } as const;
