import type { ReactNode } from "react";
import type { FeedSection } from "@/features/feed/types";
import { DisappearingViewProvider } from "@/shared/components/disappearing/DisappearingViewProvider";
import { HStack } from "@/shared/components/layout/Stack";
import { SwipeableActions } from "@/shared/components/swipeable/SwipeableActions";
import type { SpacingToken } from "@/shared/components/theme/theme";
import { subjectItem, swipeButton } from "./swipeButton";
import { useSwipeNamespace } from "./useSwipeNamespace";

interface SectionSwipeableActionsProps {
  section: FeedSection;
  /** What the section keeps free below its card, so that the buttons stand beside the card. */
  paddingBottom?: SpacingToken;
  children?: ReactNode;
}

/** Around a section's view. With actions from the server it can be swiped aside, and leave the feed. */
export function SectionSwipeableActions({ section, paddingBottom, children }: SectionSwipeableActionsProps) {
  const namespace = useSwipeNamespace();
  const leftActions = section.swipeableActions?.leftActions ?? [];
  const rightActions = section.swipeableActions?.rightActions ?? [];
  if (!subjectItem(section) || leftActions.length + rightActions.length === 0) return children;

  const buttons = (kinds: readonly string[], side: "left" | "right") => {
    const shown = kinds.map((kind) => swipeButton(kind, section)).filter(Boolean);
    if (shown.length === 0) return undefined;
    return (
      <HStack
        testID={`${side}-actions`}
        height="100%"
        alignItems="center"
        gap="space-8"
        paddingBottom={paddingBottom}
        {...(side === "left" ? { paddingLeft: "card-padding" } : { paddingRight: "card-padding" })}
      >
        {shown}
      </HStack>
    );
  };
  return (
    <DisappearingViewProvider itemId={section.id}>
      <SwipeableActions
        namespace={namespace}
        id={section.id}
        leftNode={buttons(leftActions, "left")}
        rightNode={buttons(rightActions, "right")}
      >
        {children}
      </SwipeableActions>
    </DisappearingViewProvider>
  );
}
