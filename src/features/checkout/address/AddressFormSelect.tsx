import { ScrollView } from "react-native";
import { Box } from "@/shared/components/box/Box";
import {
  FORM_FIELD_BORDER_RADIUS,
  FORM_FIELD_HEIGHT,
  getFieldBorderWidth,
  getFieldHighlightColor,
  getFieldLabelColor,
} from "@/shared/components/forms/fieldLook";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { Icon } from "@/shared/components/icons/Icon";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  label: string;
  items: readonly { code: string; name: string }[];
  /** The code of the chosen one. */
  value: string | undefined;
  error?: string;
  onSelect: (code: string) => void;
}

/** Looks like the text fields around it; a press opens the choice. */
export function AddressFormSelect({ label, items, value, error, onSelect }: Props) {
  const showSheet = useSheet();
  const selected = items.find(({ code }) => code === value)?.name;
  const hasError = error !== undefined;

  const choose = () =>
    showSheet(
      (dismiss) => (
        <ScrollView>
          <Box paddingHorizontal="screen-margin">
            {items.map(({ code, name }) => (
              <SelectorRow
                key={code}
                label={name}
                selected={code === value}
                onPress={() => {
                  dismiss();
                  onSelect(code);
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
        accessibilityRole="button"
        accessibilityLabel={[label, selected, error].filter(Boolean).join(", ")}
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
          {error}
        </Text>
      )}
    </Box>
  );
}
