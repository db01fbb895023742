import { useState } from "react";
import { useOnValueChange } from "@/core/state/hooks";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { TextInput } from "@/shared/components/text/TextInput";
import { useTextVariantStyle } from "@/shared/components/text/useTextVariantStyle";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { type Preset, PresetPicker } from "./PresetPicker";

interface JSONEditorProps<Value> {
  object: Value;
  setObject: (value: Value) => void;
  title?: string | null;
  presets?: readonly Preset<Value>[];
}

const print = (value: unknown) => JSON.stringify(value, null, 4) ?? "";

/** Edits one value as JSON text. It counts once the field is left. */
export function JSONEditor<Value>({ object, setObject, title, presets }: JSONEditorProps<Value>) {
  const printed = print(object);
  const [text, setText] = useState(printed);
  const [hasFocus, setFocus] = useState(false);
  const [isBroken, setBroken] = useState(false);
  const { colors, borderRadii } = useTheme();
  const { lineHeight } = useTextVariantStyle("bodyLarge");
  const maxHeight = useAccessibleSize(200);

  const show = (shown: string) => {
    setText(shown);
    setBroken(false);
  };
  useOnValueChange(printed, show);
  const apply = (value: Value) => {
    show(print(value));
    setObject(value);
  };
  const leave = () => {
    setFocus(false);
    // The editor of a whole list shows its first element: a mere look must not write that over the others.
    if (text === printed) return setBroken(false);
    let value: Value;
    try {
      value = JSON.parse(text);
    } catch {
      // The text stays, to be corrected.
      return setBroken(true);
    }
    apply(value);
  };

  return (
    <VStack gap="space-8">
      {title != null && <Text variant="headerNormal">{`${title}:`}</Text>}
      <TextInput
        multiline
        accessibilityLabel={title ?? "JSON"}
        keyboardType="ascii-capable"
        autoCorrect={false}
        autoCapitalize="none"
        spellCheck={false}
        rows={text.split("\n").length}
        value={text}
        onChangeText={setText}
        onFocus={() => setFocus(true)}
        onBlur={leave}
        style={{
          lineHeight,
          maxHeight,
          padding: 8,
          borderWidth: 2,
          borderRadius: borderRadii["radius-8"],
          borderColor: hasFocus ? colors["text-brand"] : "transparent",
          backgroundColor: colors["bg-fill-secondary"],
          textAlignVertical: "top",
        }}
      />
      {isBroken && (
        <Text variant="bodySmall" color="text-critical" accessibilityLiveRegion="polite">
          This is not JSON yet, so nothing has changed.
        </Text>
      )}
      <PresetPicker presets={presets} onPick={apply} />
    </VStack>
  );
}
