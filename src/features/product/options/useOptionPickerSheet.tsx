import { useCallback } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { t } from "@/core/i18n/translator";
import { VariantSelectionMethod } from "@/features/product/reports/variantSelectionMethod";
import { Box } from "@/shared/components/box/Box";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Spacing } from "@/shared/components/theme/sizes";
import { VariantAvailability } from "@/shop/product/variantAvailability";
import type { PickerOption } from "./pickerOptions";

interface Request {
  title: string;
  data: readonly PickerOption[];
  showPreviewImage?: boolean;
  /** Says of a value that it can't be had. */
  showInactive?: boolean;
  onOptionsChanged: (option: PickerOption, method: VariantSelectionMethod, index: number) => void;
}

/** Gives the function that lists all values of an option. */
export function useOptionPickerSheet() {
  const showSheet = useSheet();
  return useCallback(
    ({ title, onOptionsChanged, ...list }: Request) => {
      showSheet(
        (dismiss) => (
          <OptionPickerSheet
            {...list}
            onOptionsChanged={(option, index) => {
              dismiss();
              onOptionsChanged(option, VariantSelectionMethod.Dropdown, index);
            }}
          />
        ),
        { header: { title } },
      );
    },
    [showSheet],
  );
}

interface SheetProps extends Omit<Request, "title" | "onOptionsChanged"> {
  onOptionsChanged: (option: PickerOption, index: number) => void;
}

export function OptionPickerSheet({
  data,
  showPreviewImage = false,
  showInactive = true,
  onOptionsChanged,
}: SheetProps) {
  const { height } = useWindowDimensions();
  return (
    <ScrollView
      accessibilityRole="radiogroup"
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={{ maxHeight: 0.7 * height }}
      contentContainerStyle={{ paddingHorizontal: Spacing["screen-margin"] }}
    >
      {data.map((option, index) => (
        <Box key={option.value} marginBottom={index < data.length - 1 ? "space-8" : undefined}>
          <SelectorRow
            label={option.value}
            imageUrl={showPreviewImage ? option.imageUrl : undefined}
            selected={option.selected}
            inactive={showInactive && option.availability !== VariantAvailability.Available}
            rightLabel={showInactive ? inactiveLabel(option) : undefined}
            onPress={() => onOptionsChanged(option, index)}
          />
        </Box>
      ))}
    </ScrollView>
  );
}

function inactiveLabel({ availability }: PickerOption) {
  if (availability === VariantAvailability.SoldOut) return t("Products.OptionPickerSheet.SoldOut");
  if (availability === VariantAvailability.Unavailable) return t("Products.OptionPickerSheet.Unavailable");
}
