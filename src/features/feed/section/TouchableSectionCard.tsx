import { type ReactNode, useImperativeHandle } from "react";
import { t } from "@/core/i18n/translator";
import { useCardLook } from "@/features/feed/backgrounds/cardLook";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { useElevatedCardAnimation } from "@/shared/components/motion/useElevatedCardAnimation";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  displayHints?: SectionDisplayHints | null;
  /** What a press leads to. */
  title?: string;
  onPress: () => void;
  children?: ReactNode;
}

const ACTIVATE = [{ name: "activate" }];

/** The card of a section that can be pressed as a whole. It also moves for presses on what lies on it. */
export function TouchableSectionCard({ displayHints, title, onPress, children }: Props) {
  const look = useCardLook(displayHints);
  const { elevatedCardRef } = useFeedSectionContext();
  const { pressActions, scaleAnimatedStyle } = useElevatedCardAnimation();
  useImperativeHandle(
    elevatedCardRef,
    () => ({
      handleAnimatedPress: pressActions.handlePress,
      handleAnimatedPressIn: pressActions.handlePressIn,
      handleAnimatedPressOut: pressActions.handlePressOut,
    }),
    [pressActions],
  );
  const press = () => {
    pressActions.handlePress();
    onPress();
  };
  return (
    <Touchable
      feedback="none"
      isListItem
      accessible
      accessibilityRole="button"
      accessibilityHint={title ? t("SectionHeader.ActionA11yHint", { title }) : undefined}
      onPress={press}
      // Without its own action, VoiceOver presses what lies in the card's middle.
      accessibilityActions={ACTIVATE}
      onAccessibilityAction={press}
      onPressIn={pressActions.handlePressIn}
      onPressOut={pressActions.handlePressOut}
    >
      <ReanimatedElevatedBox {...look} style={scaleAnimatedStyle}>
        {children}
      </ReanimatedElevatedBox>
    </Touchable>
  );
}
