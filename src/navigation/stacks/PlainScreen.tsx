import { useRoute } from "@react-navigation/native";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { Text } from "@/shared/components/text/Text";
import { useTovoNavigation } from "../useTovoNavigation";

/** Stands for a screen that is not built yet, under its route's name. */
export function PlainScreen() {
  const { name } = useRoute();
  const navigation = useTovoNavigation();
  return (
    <VStack flex={1} alignItems="center" justifyContent="center" gap="space-24" padding="screen-margin">
      <Text variant="sectionTitle" accessibilityRole="header">
        {name}
      </Text>
      {navigation.canGoBack() && <SheetCloseButton onClose={navigation.goBack} />}
    </VStack>
  );
}
