import { type Ref, useState } from "react";
import { Keyboard, type TextInputInstance } from "react-native";
import { FadeIn, FadeOut } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack } from "@/shared/components/layout/Stack";
import { TextInput } from "@/shared/components/text/TextInput";

interface Props {
  currentInputRef: Ref<TextInputInstance>;
  onSubmitSearch: (search: { query: string; images: never[]; products: never[] }) => void;
}

const FADE_DURATION = 200;

export function FilterBarExpanded({ currentInputRef, onSubmitSearch }: Props) {
  const [text, setText] = useState("");
  const submit = () => {
    const query = text.trim();
    if (!query) return;
    Keyboard.dismiss();
    onSubmitSearch({ query, images: [], products: [] });
  };
  return (
    <HStack flex={1} alignItems="center" gap="space-8" paddingLeft="space-20" paddingRight="space-8">
      <TextInput
        ref={currentInputRef}
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        submitBehavior="submit"
        returnKeyType="done"
        placeholder={t("ProductCanvas.Search.Placeholder")}
        placeholderTextColor="#999"
        accessibilityLabel={t("ProductCanvas.Search.Placeholder")}
        // In a browser, large text would push the button out.
        style={{ flex: 1, minWidth: 0 }}
      />
      {!!text && (
        <ReanimatedBox entering={FadeIn.duration(FADE_DURATION)} exiting={FadeOut.duration(FADE_DURATION)}>
          <IconButton
            name="arrow-up"
            size="l"
            accessibilityLabel={t("ProductCanvas.Search.Submit")}
            onPress={submit}
          />
        </ReanimatedBox>
      )}
    </HStack>
  );
}
