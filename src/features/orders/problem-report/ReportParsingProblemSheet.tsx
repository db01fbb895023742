import { TypeOfOrderTrackingFeedback as Feedback } from "@app/schema";
import { useRef, useState } from "react";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { TextAreaOther } from "./TextAreaOther";

const textOf = (name: string) => t(`OrderFirstOrderDetails.ReportParsingProblem.${name}`);

const options = [
  [Feedback.WRONG_TRACKING_STATUS, "WrongStatus"],
  [Feedback.INCORRECT_ETA, "WrongEta"],
  [Feedback.INCORRECT_PRODUCT_INFORMATION, "WrongProducts"],
  [Feedback.WRONG_MERCHANT, "WrongMerchant"],
  [Feedback.NOT_MY_ORDER, "NotMine"],
  [Feedback.SPAM, "Spam"],
  [Feedback.OTHER, "Other"],
] as const;

const ANIMATION_DURATION = 200;

interface Props {
  /** With the kinds in the order in which they were ticked. */
  onSubmit: (types: readonly Feedback[], otherText: string) => Promise<void>;
}

/** Asks what is wrong with what the app says about an order or a package. */
export function ReportParsingProblemSheet({ onSubmit }: Props) {
  const [chosen, setChosen] = useState<readonly Feedback[]>([]);
  // Typing draws nothing anew. What was typed outlives a change of mind.
  const otherText = useRef("");
  const [isSending, setSending] = useState(false);
  const submit = async () => {
    setSending(true);
    await onSubmit(chosen, otherText.current);
    setSending(false);
  };
  const hasOther = chosen.includes(Feedback.OTHER);
  const [contentHeight, setContentHeight] = useState(0);
  const height = hasOther ? contentHeight : 0;
  const opening = useAnimatedStyle(
    () => ({ height: withTiming(height, { duration: ANIMATION_DURATION }) }),
    [height],
  );
  const toggle = (type: Feedback) =>
    setChosen((before) =>
      before.includes(type) ? before.filter((each) => each !== type) : [...before, type],
    );

  return (
    <VStack gap="space-16" paddingHorizontal="screen-margin" testID="ReportParsingProblemSheet">
      <VStack gap="space-12">
        {options.map(([type, name]) => (
          <Checkbox
            key={type}
            label={textOf(`Options.${name}`)}
            checked={chosen.includes(type)}
            onChange={() => toggle(type)}
          />
        ))}
      </VStack>
      <ReanimatedBox width="100%" overflow="hidden" style={opening}>
        {hasOther && (
          <Box
            position="absolute"
            left={0}
            right={0}
            gap="space-8"
            paddingBottom="space-4"
            onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
          >
            <Text variant="caption">{textOf("OtherLabel")}</Text>
            <TextAreaOther
              accessibilityLabel={textOf("OtherLabel")}
              placeholder={textOf("OtherPlaceholder")}
              defaultValue={otherText.current}
              onChangeText={(text) => {
                otherText.current = text;
              }}
            />
          </Box>
        )}
      </ReanimatedBox>
      <Button
        size="l"
        text={textOf("SubmitButton")}
        accessibilityLabel={textOf("SubmitButton")}
        disabled={!chosen.length}
        loading={isSending}
        onPress={() => void submit()}
      />
      <Text variant="caption" color="text-tertiary" textAlign="center">
        {textOf("Disclaimer")}
      </Text>
    </VStack>
  );
}
