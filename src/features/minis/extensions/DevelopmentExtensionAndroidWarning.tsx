import { useState } from "react";
import { Platform } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  extensionHeight?: number;
  onExtensionHeightChange: (height: number) => void;
}

/** There a block that is still being written doesn't grow with what is in it. */
export function DevelopmentExtensionAndroidWarning({ extensionHeight, onExtensionHeightChange }: Props) {
  const showSheet = useSheet();
  const { borderRadii } = useTheme();
  if (Platform.OS !== "android" || extensionHeight === undefined) return null;
  const change = () =>
    showSheet((dismiss) => (
      <ExtensionHeightSheet
        height={extensionHeight}
        onDone={(height) => {
          onExtensionHeightChange(height);
          dismiss();
        }}
      />
    ));
  return (
    <Touchable accessibilityRole="button" onPress={change}>
      <Box
        padding="space-12"
        // The same in both themes: it belongs to the developer, not to the page.
        style={{
          backgroundColor: "#FFF3CD",
          borderColor: "#FFC107",
          borderWidth: 1,
          borderRadius: borderRadii["radius-8"],
        }}
      >
        <Text variant="bodySmall" style={{ color: "#6C757D" }}>
          {t("MinisPlatform.DevelopmentExtension.FixedHeight")}
        </Text>
      </Box>
    </Touchable>
  );
}

function ExtensionHeightSheet({ height, onDone }: { height: number; onDone: (height: number) => void }) {
  const [text, setText] = useState(String(height));
  const done = () => {
    const wanted = Number.parseInt(text, 10);
    onDone(wanted > 0 ? wanted : height);
  };
  return (
    <VStack gap="space-16" paddingHorizontal="screen-margin">
      <Text>{t("MinisPlatform.DevelopmentExtension.Limitation")}</Text>
      <Text>{t("MinisPlatform.DevelopmentExtension.Advice")}</Text>
      <TextField
        label={t("MinisPlatform.DevelopmentExtension.Height")}
        keyboardType="number-pad"
        value={text}
        onChangeText={setText}
      />
      <Button
        text={t("MinisPlatform.DevelopmentExtension.Done")}
        accessibilityLabel={t("MinisPlatform.DevelopmentExtension.Dismiss")}
        onPress={done}
      />
    </VStack>
  );
}
