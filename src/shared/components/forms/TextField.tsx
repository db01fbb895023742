import {
  type ComponentType,
  type ReactNode,
  type Ref,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import type { TextInputInstance } from "react-native";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { spokenError } from "@/shared/components/accessibility/formErrors";
import { Box, type BoxTokenProps } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { TextInput, type TextInputProps } from "@/shared/components/text/TextInput";
import { type ColorToken, type SpacingToken, useTheme } from "@/shared/components/theme/theme";
import { getFieldLabels } from "./fieldLabels";
import {
  FORM_FIELD_BORDER_RADIUS,
  FORM_FIELD_HEIGHT,
  FORM_FIELD_MULTILINE_HEIGHT,
  getFieldBorderWidth,
  getFieldHighlightColor,
  getFieldLabelColor,
  useFieldHeight,
} from "./fieldLook";
import { focusing } from "./focusing";
import { MaskedTextInput } from "./MaskedTextInput";
import { useScreenReaderStatus } from "./screenReaderStatus";
import { TextFieldFooter } from "./TextFieldFooter";
import { type ClearButtonMode, TextFieldTrailing } from "./TextFieldTrailing";
import { type LeadingComponent, textFieldLeadingComponent } from "./textFieldLeadingComponent";

/** What a field hands the focus on to. */
export interface FocusableInput {
  focus: () => void;
  blur: () => void;
}

export interface TextFieldProps extends Omit<TextInputProps, "ref" | "editable"> {
  /** Reaches the text input, to focus it. */
  ref?: Ref<TextInputInstance>;
  /** Stands in the empty field, and above the text. Empty when the caller draws one. */
  label: string;
  /** What is wrong; it shows below the field. */
  error?: string;
  /** For forms that show their errors elsewhere. */
  hideError?: boolean;
  disabled?: boolean;
  /** Shows how many of the `maxLength` characters are used. */
  showTextCount?: boolean;

  leadingComponent?: LeadingComponent;
  trailingComponent?: ReactNode;
  /** At the end, while neither the clear button nor an error is there. */
  icon?: ReactNode;
  /** Default "auto": while the field is focused and holds text. */
  includeClearButton?: ClearButtonMode;

  labelHorizontalPadding?: SpacingToken;
  backgroundColor?: ColorToken;
  textColor?: ColorToken;
  /** 0 removes the border. */
  borderWidth?: number;
  /** For fields that are joined to others. */
  borderRadiusOverrides?: Pick<
    BoxTokenProps,
    "borderTopLeftRadius" | "borderTopRightRadius" | "borderBottomLeftRadius" | "borderBottomRightRadius"
  >;
  borderWidthOverrides?: Pick<
    BoxTokenProps,
    "borderTopWidth" | "borderBottomWidth" | "borderLeftWidth" | "borderRightWidth"
  >;

  /** "[0000]-[00]-[00]": digits only, and the signs between them appear by themselves. */
  mask?: string;
  /** In place of the platform's text input. */
  InputComponent?: ComponentType<TextInputProps>;
  /** Gets the focus when this field is submitted; the keyboard stays. */
  nextFocusableInput?: FocusableInput;
}

/** The text field of forms. */
export function TextField({
  ref,
  label,
  value = "",
  onChangeText,
  placeholder,
  placeholderTextColor,
  maxLength,
  showTextCount = false,
  multiline = false,
  error,
  hideError = false,
  disabled = false,
  leadingComponent,
  trailingComponent,
  icon,
  includeClearButton = "auto",
  labelHorizontalPadding,
  backgroundColor,
  textColor = "text",
  borderWidth,
  borderRadiusOverrides,
  borderWidthOverrides,
  mask,
  InputComponent,
  nextFocusableInput,
  // Return begins a new line in a field of several: the platform does so unless it is told anything.
  blurOnSubmit = multiline ? undefined : !nextFocusableInput,
  onSubmitEditing,
  onFocus,
  onBlur,
  accessibilityLabel = label,
  style,
  testID,
  ...inputProps
}: TextFieldProps) {
  const { colors, spacing, type } = useTheme();
  const screenReaderStatus = useScreenReaderStatus();
  const [hasFocus, setHasFocus] = useState(false);
  // A browser focuses a disabled field too.
  const isFocused = hasFocus && !disabled;
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => input.current as TextInputInstance);

  const minHeight = useFieldHeight(multiline ? FORM_FIELD_MULTILINE_HEIGHT : FORM_FIELD_HEIGHT);
  const hasError = !!error;
  const errorId = useId();
  const highlightColor = getFieldHighlightColor(hasError, isFocused);
  const border = borderWidth ?? getFieldBorderWidth(hasError, isFocused);
  const leading = textFieldLeadingComponent({
    from: leadingComponent,
    highlightColor,
    focused: isFocused,
    value,
  });
  const labels = getFieldLabels({
    isEmpty: !value,
    isFocused,
    screenReaderStatus,
    label,
    placeholder,
    hideLabel: !label,
    labelComponent: (
      <Text
        variant="caption"
        color={getFieldLabelColor(hasError, isFocused)}
        numberOfLines={1}
        paddingHorizontal={labelHorizontalPadding}
        {...accessibilityParams("title over accessible field")}
      >
        {label}
      </Text>
    ),
  });

  const Input = InputComponent ?? TextInput;
  const common: TextInputProps = {
    ...inputProps,
    ref: input,
    value,
    onChangeText,
    placeholder: labels.placeholder,
    placeholderTextColor: placeholderTextColor ?? colors["text-placeholder"],
    keyboardAppearance: type,
    maxLength,
    multiline,
    editable: !disabled,
    blurOnSubmit,
    accessibilityLabel,
    ...spokenError(error, errorId),
    testID,
    onSubmitEditing: (event) => {
      nextFocusableInput?.focus();
      onSubmitEditing?.(event);
    },
    onFocus: (event) => {
      setHasFocus(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setHasFocus(false);
      onBlur?.(event);
    },
    style: [{ color: colors[disabled ? "text-tertiary" : textColor] }, style],
  };

  return (
    <Box>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="space-8"
        minHeight={minHeight}
        backgroundColor={disabled ? "bg-fill-secondary" : backgroundColor}
        borderRadius={FORM_FIELD_BORDER_RADIUS}
        {...borderRadiusOverrides}
        borderWidth={border}
        borderColor={highlightColor}
        {...borderWidthOverrides}
        // The border takes its width from the padding: nothing moves when it grows.
        style={{
          paddingHorizontal: spacing["space-16"] - border,
          paddingVertical: spacing["space-8"] - border,
        }}
        {...focusing(input)}
      >
        {leading({ at: "box" })}
        <Box flex={1} alignSelf={multiline ? "stretch" : undefined}>
          {labels.fieldLabel}
          <Box
            flexDirection="row"
            alignItems={multiline ? "stretch" : "center"}
            gap="space-4"
            marginTop="-space-2"
          >
            {leading({ at: "text" })}
            <Box flex={1}>
              {mask && !InputComponent ? <MaskedTextInput {...common} mask={mask} /> : <Input {...common} />}
            </Box>
          </Box>
        </Box>
        <TextFieldTrailing
          clearButton={disabled ? "never" : includeClearButton}
          isFocused={isFocused}
          isEmpty={!value}
          hasError={hasError}
          icon={icon}
          label={accessibilityLabel}
          testID={testID}
          onClear={() => onChangeText?.("")}
        />
        {trailingComponent}
      </Box>
      <TextFieldFooter
        error={hideError ? undefined : error}
        errorId={errorId}
        count={showTextCount && maxLength ? `${value.length}/${maxLength}` : undefined}
        isFull={value.length === maxLength}
      />
    </Box>
  );
}

export default TextField;
