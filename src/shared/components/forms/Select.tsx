import { ScrollView } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import {
  FORM_FIELD_BORDER_RADIUS,
  FORM_FIELD_HEIGHT,
  getFieldBorderWidth,
  getFieldHighlightColor,
  getFieldLabelColor,
} from "./fieldLook";
import { SelectorRow } from "./SelectorRow";

export interface SelectItem {
  value: string;
  label: string;
}

interface Props {
  label: string;
  items: readonly SelectItem[];
  /** Of the chosen one. */
  selectedValue: string | undefined;
  onSelectValue: (value: string) => void;
  errorMessage?: string;
  testID?: string;
}

/** Looks like the text fields around it; a press opens the choice. */
export function Select({ label, items, selectedValue, onSelectValue, errorMessage, testID }: Props) {
  const showSheet = useSheet();
  const selected = items.find(({ value }) => value === selectedValue)?.label;
  const hasError = errorMessage !== undefined;

  const choose = () =>
    showSheet(
      (dismiss) => (
        <ScrollView>
          <Box paddingHorizontal="screen-margin">
            {items.map(({ value, label: text }) => (
              <SelectorRow
                key={value}
                label={text}
                selected={value === selectedValue}
                onPress={() => {
                  dismiss();
                  onSelectValue(value);
                }}
              />
            ))}
          </Box>
        </ScrollView>
      ),
      { header: { title: label } },
    );

  return (
    <Box>
      <Touchable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={[label, selected, errorMessage].filter(Boolean).join(", ")}
        onPress={choose}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          minHeight={FORM_FIELD_HEIGHT}
          paddingHorizontal="space-16"
          borderRadius={FORM_FIELD_BORDER_RADIUS}
          borderWidth={getFieldBorderWidth(hasError, false)}
          borderColor={getFieldHighlightColor(hasError, false)}
        >
          <Box flex={1}>
            <Text variant={selected ? "caption" : "bodyLarge"} color={getFieldLabelColor(hasError, false)}>
              {label}
            </Text>
            {selected && <Text variant="bodyLarge">{selected}</Text>}
          </Box>
          <Icon name="down-chevron" size="s" color="text-secondary" />
        </Box>
      </Touchable>
      {hasError && (
        <Text variant="caption" color="text-critical" marginTop="space-4">
          {errorMessage}
        </Text>
      )}
    </Box>
  );
}
