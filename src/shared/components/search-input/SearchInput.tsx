import { type Ref, useCallback, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, type TextInputInstance } from "react-native";
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { grownInBrowser } from "@/platform/fontScale";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { focusing } from "@/shared/components/forms/focusing";
import { HIT_SLOP_16 } from "@/shared/components/layout/metrics";
import { TextInput, type TextInputProps } from "@/shared/components/text/TextInput";
import { useTheme } from "@/shared/components/theme/theme";
import { SearchField } from "./SearchField";
import { useDelayedAutofocus } from "./useDelayedAutofocus";
import { useSearchBarFontStyle } from "./useSearchBarFontStyle";

interface Props extends Omit<TextInputProps, "ref" | "style" | "placeholderTextColor"> {
  /** Reaches the text input, to focus it. */
  ref?: Ref<TextInputInstance>;
  /** Without it the input keeps its text itself. */
  value?: string;
  placeholder: string;
  /** It lies on a picture, as in a header that is transparent until the screen scrolls. */
  isOnTransparentBackground?: SharedValue<boolean>;
}

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** The text field that searches begin in. */
export function SearchInput({
  ref,
  value: givenValue,
  onChangeText,
  placeholder,
  autoFocus = false,
  isOnTransparentBackground,
  onFocus,
  onBlur,
  testID,
  ...inputProps
}: Props) {
  const [ownValue, setOwnValue] = useState("");
  const value = givenValue ?? ownValue;
  const change = (text: string) => {
    setOwnValue(text);
    onChangeText?.(text);
  };

  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => input.current as TextInputInstance);
  const { ref: focusOnceMounted } = useDelayedAutofocus(autoFocus);
  const setInput = useCallback(
    (field: TextInputInstance | null) => {
      input.current = field;
      focusOnceMounted(field);
    },
    [focusOnceMounted],
  );

  const { colors } = useTheme();
  const font = useSearchBarFontStyle();
  const isFocused = useSharedValue(false);
  const { text, "text-inverse": inverse, "text-placeholder": faint, "text-tertiary": tertiary } = colors;
  const textStyle = useAnimatedStyle(() => ({ color: isOnTransparentBackground?.get() ? inverse : text }));
  const placeholderStyle = useAnimatedStyle(() => {
    const state = isFocused.get() ? 2 : isOnTransparentBackground?.get() ? 1 : 0;
    return { color: interpolateColor(state, [0, 1, 2], [faint, inverse, tertiary]) };
  });

  return (
    <SearchField isOnTransparentBackground={isOnTransparentBackground} {...focusing(input)}>
      <Box flex={1} justifyContent="center">
        {!value && (
          // The platform's own placeholder can't change its colour on the UI thread.
          <Box
            {...accessibilityParams("title over accessible field")}
            pointerEvents="none"
            justifyContent="center"
            style={StyleSheet.absoluteFill}
          >
            <Animated.Text {...grownInBrowser({ style: [font, placeholderStyle] })} numberOfLines={1}>
              {placeholder}
            </Animated.Text>
          </Box>
        )}
        <AnimatedTextInput
          accessibilityLabel={placeholder}
          autoCapitalize="none"
          // The browser's suggestions would cover the search's own.
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="search"
          {...inputProps}
          ref={setInput}
          value={value}
          onChangeText={change}
          autoFocus={autoFocus}
          onFocus={(event) => {
            isFocused.set(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            isFocused.set(false);
            onBlur?.(event);
          }}
          testID={testID}
          style={[font, textStyle]}
        />
      </Box>
      {!!value && (
        <IconButton
          name="cross-circle-filled"
          size="l"
          variant="text"
          color="text-placeholder"
          inline
          hitSlop={HIT_SLOP_16}
          accessibilityLabel={t("SearchInput.ClearA11yLabel")}
          testID={testID && `${testID}-clear-button`}
          onPress={() => {
            change("");
            input.current?.focus();
          }}
        />
      )}
    </SearchField>
  );
}
