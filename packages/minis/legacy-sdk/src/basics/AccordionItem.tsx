/*
 * Draws one section of an accordion: a title row that can be pressed, a body that folds, and a
 * divider unless it is the last. Whether it is open is decided by the parent, so a press is merely
 * passed on and comes back as a new isOpen. The body's height is measured when it is laid out, as
 * the animation needs a number to move to.
 */
import { Box, Divider, Icon, PressableAnimated, ReanimatedBox, Text } from "@app/minis-sdk";
import { type ReactNode, useState } from "react";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";

export interface AccordionSection {
  /** One of a kind: the section's open state belongs to it. */
  title: string;
  body: ReactNode;
  isInitiallyOpen?: boolean;
}

interface AccordionItemProps extends Omit<AccordionSection, "isInitiallyOpen"> {
  isOpen: boolean;
  isLastItem: boolean;
  onPress: () => void;
}

/**
 * Shared by the arrow and the body, so that both turn and fold in the same time.
 */
const moving = { transitionDuration: 250, transitionTimingFunction: "ease-in-out" } as const;

export function AccordionItem({ title, body, isOpen, isLastItem, onPress }: AccordionItemProps) {
  return (
    <>
      <PressableAnimated
        bounceOnPress={false}
        accessibilityState={{ expanded: isOpen }}
        aria-expanded={isOpen}
        onPress={onPress}
      >
        <Box flexDirection="row" alignItems="center" gap="s" paddingVertical="s">
          <Text variant="bodyTitleLarge" flex={1}>
            {title}
          </Text>
          <ReanimatedBox
            style={{
              ...moving,
              transitionProperty: "transform",
              transform: [{ rotate: isOpen ? "-90deg" : "90deg" }],
            }}
          >
            <Icon name="chevron-right" size="s" />
          </ReanimatedBox>
        </Box>
      </PressableAnimated>
      <Folding isOpen={isOpen}>{body}</Folding>
      {!isLastItem && <Divider />}
    </>
  );
}

/** What is never opened is never drawn: answers can be whole web pages. */
function Folding({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  // Stays true after closing, so a body that was opened once keeps its state and its measured
  // height.
  const [wasOpened, setOpened] = useState(isOpen);
  // Keeps the value of the first render. A body opened later starts at height 0 and, once measured
  // at 120, say, grows to that.
  const [startedOpen] = useState(isOpen);
  const [contentHeight, setContentHeight] = useState<number>();
  const ref = useInert(!isOpen);
  // React renders again at once when state is set during rendering. The check of wasOpened keeps
  // that from going on forever.
  if (isOpen && !wasOpened) setOpened(true);
  // Until it is measured, what starts open is as high as it likes.
  const openHeight = contentHeight ?? (startedOpen ? undefined : 0);

  return (
    <ReanimatedBox
      ref={ref}
      overflow="hidden"
      style={{
        ...moving,
        transitionProperty: ["height", "opacity"],
        height: isOpen ? openHeight : 0,
        opacity: isOpen ? 1 : 0,
      }}
      {...(!isOpen && hideFromAccessibility(true))}
    >
      {wasOpened && (
        <Box
          flexShrink={0}
          paddingBottom="s"
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        >
          {children}
        </Box>
      )}
    </ReanimatedBox>
  );
}
