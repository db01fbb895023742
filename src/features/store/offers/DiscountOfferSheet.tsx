import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Divider } from "@/shared/components/layout/Divider";
import { Text } from "@/shared/components/text/Text";
import { Condition } from "./Condition";
import { getConstraintText, type OfferConstraint } from "./constraintTexts";

interface Props extends Omit<BoxProps, "children"> {
  message: string;
  conditions: readonly OfferConstraint[];
  onClose: () => void;
}

export const DiscountOfferSheet = ({ message, conditions, onClose, ...box }: Props) => (
  <Box flexShrink={1} {...box}>
    <Text variant="bodyTitleLarge" accessibilityRole="header" padding="space-16">
      {t("Marketing.OfferSheet.Title")}
    </Text>
    <Divider variant="list_divider" />
    {/* Very large text needs more room than there is. */}
    <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
      <Box padding="space-16">
        <Text variant="bodySmall" marginBottom="space-8">
          {t("Marketing.OfferSheet.Message", { description: message })}
        </Text>
        {conditions.map((condition, index) => (
          <Condition
            key={condition.text}
            type={condition.type}
            text={getConstraintText(condition)}
            paddingBottom={index === conditions.length - 1 ? "space-24" : "space-16"}
          />
        ))}
        <Button
          text={t("Marketing.OfferSheet.CloseButton")}
          accessibilityLabel={t("Marketing.OfferSheet.CloseButtonA11y")}
          onPress={onClose}
        />
      </Box>
    </ScrollView>
  </Box>
);
