import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  testID: string;
  closeButtonTestID: string;
  title: string;
  description: string;
  /** Above the button that closes the canvas. */
  children?: ReactNode;
}

/** Says, across the whole screen, why there is no canvas. */
export function CanvasNotice({ testID, closeButtonTestID, title, description, children }: Props) {
  const { goBack } = useTovoNavigation();
  const close = t("Products.Header.CloseA11yLabel");
  return (
    <Box testID={testID} flex={1} backgroundColor="bg-fill-fixed-light">
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: "center" }}>
        <VStack alignItems="center" gap="space-8" marginHorizontal="space-32" marginVertical="space-64">
          <Text variant="subtitle" color="text-fixed-dark" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          <Text color="text-fixed-dark" textAlign="center">
            {description}
          </Text>
          <VStack alignItems="center" gap="space-16" marginTop="space-16">
            {children}
            <Button
              testID={closeButtonTestID}
              variant="secondary"
              text={close}
              accessibilityLabel={close}
              onPress={goBack}
            />
          </VStack>
        </VStack>
      </ScrollView>
    </Box>
  );
}
