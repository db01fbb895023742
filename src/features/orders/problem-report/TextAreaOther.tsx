import { TextInput, type TextInputProps } from "@/shared/components/text/TextInput";
import { Spacing } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";

/** For what none of the given answers says. */
export function TextAreaOther(
  props: Pick<
    TextInputProps,
    "accessibilityLabel" | "placeholder" | "defaultValue" | "value" | "onChangeText"
  >,
) {
  const { colors } = useTheme();
  return (
    <TextInput
      multiline
      maxLength={1000}
      style={{
        height: 98,
        fontSize: 16,
        lineHeight: 22,
        textAlignVertical: "top",
        padding: Spacing["space-24"],
        backgroundColor: colors["bg-fill"],
        borderWidth: 1,
        borderColor: colors["border-input"],
        borderRadius: 6,
      }}
      {...props}
    />
  );
}
