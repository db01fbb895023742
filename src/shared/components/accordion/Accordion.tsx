import { type ReactNode, useMemo, useState } from "react";
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { ariaState } from "@/shared/components/accessibility/ariaState";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { AccordionContent } from "./AccordionContent";
import { AccordionContext, useAccordionContext } from "./AccordionContext";

interface Props {
  /** Default: the accordion's own state, closed at first. */
  isExpanded?: SharedValue<boolean>;
  /** Hears of changes, not of the first state. */
  onChange?: (isExpanded: boolean) => void;
  children: ReactNode;
}

/**
 * Content that unfolds under its `Accordion.Trigger`, with an `Accordion.Arrow` that tells which. What the user has
 * folded away for good is a `Collapsible`.
 */
export function Accordion({ isExpanded: given, onChange, children }: Props) {
  const own = useSharedValue(false);
  const isExpanded = given ?? own;
  const [isOpen, setIsOpen] = useState(() => isExpanded.get());
  const { send } = useActions(() => ({
    change(now: boolean) {
      setIsOpen(now);
      onChange?.(now);
    },
  }));
  useAnimatedReaction(
    () => isExpanded.get(),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(send.change, now);
    },
  );
  const state = useMemo(() => ({ isExpanded, isOpen }), [isExpanded, isOpen]);
  return <AccordionContext value={state}>{children}</AccordionContext>;
}

function AccordionTrigger({ disabled = false, children }: { disabled?: boolean; children: ReactNode }) {
  const { isExpanded, isOpen } = useAccordionContext();
  const state = { expanded: isOpen };
  return (
    <Touchable
      feedback="none"
      disabled={disabled}
      onPress={() => isExpanded.set(!isExpanded.get())}
      {...(!disabled && { accessibilityRole: "button", accessibilityState: state, ...ariaState(state) })}
    >
      {children}
    </Touchable>
  );
}

function AccordionArrow() {
  const { isExpanded } = useAccordionContext();
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isExpanded.get() ? "180deg" : "0deg", { duration: 300 }) }],
  }));
  return (
    <ReanimatedBox style={turned}>
      <Icon name="down-chevron" size="m" color="text" />
    </ReanimatedBox>
  );
}

Accordion.Trigger = AccordionTrigger;
Accordion.Content = AccordionContent;
Accordion.Arrow = AccordionArrow;
