import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import {
  FORM_FIELD_BORDER_RADIUS,
  FORM_FIELD_HEIGHT,
  getFieldBorderWidth,
  getFieldHighlightColor,
  getFieldLabelColor,
} from "./fieldLook";
import { TextFieldFooter } from "./TextFieldFooter";

interface Props {
  label: string;
  value?: string;
  errorMessage?: string;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** Looks like the text fields around it; what it holds is chosen elsewhere. */
export function FieldButton({
  label,
  value,
  errorMessage,
  leadingIcon,
  trailingIcon,
  disabled = false,
  onPress,
  testID,
}: Props) {
  const hasError = errorMessage !== undefined;
  return (
    <Box>
      <Touchable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={[label, value, errorMessage].filter(Boolean).join(", ")}
        accessibilityState={{ disabled }}
        disabled={disabled}
        onPress={onPress}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap="space-8"
          minHeight={FORM_FIELD_HEIGHT}
          paddingHorizontal="space-16"
          paddingVertical="space-8"
          backgroundColor={disabled ? "bg-fill-secondary" : undefined}
          borderRadius={FORM_FIELD_BORDER_RADIUS}
          borderWidth={getFieldBorderWidth(hasError, false)}
          borderColor={getFieldHighlightColor(hasError, false)}
        >
          {leadingIcon && <Icon name={leadingIcon} size="l" color="text-secondary" />}
          <Box flex={1}>
            <Text variant={value ? "caption" : "bodyLarge"} color={getFieldLabelColor(hasError, false)}>
              {label}
            </Text>
            {!!value && <Text variant="bodyLarge">{value}</Text>}
          </Box>
          {trailingIcon && <Icon name={trailingIcon} size="s" color="text-secondary" />}
        </Box>
      </Touchable>
      <TextFieldFooter error={errorMessage} count={undefined} />
    </Box>
  );
}
