import type { ReactNode } from "react";
import { useAnimatedReaction, useReducedMotion } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { SectionFooter } from "@/features/feed/footers/SectionFooter";
import { SectionHeader } from "@/features/feed/header/SectionHeader";
import { AnimatedContentWrapper } from "@/features/feed/intro/AnimatedContentWrapper";
import { AnimatedIntroWrapper } from "@/features/feed/intro/AnimatedIntroWrapper";
import { IntroBadge } from "@/features/feed/intro/IntroBadge";
import { ANIMATED_WORDMARK_HEIGHT, CONTENT_ANIMATION_VALUES } from "@/features/feed/sizes/stickyFeed";
import type { FeedSection } from "@/features/feed/types";
import { hasIntroAnimation } from "@/features/feed/vocabulary/displayOptions";
import { playImpact } from "@/platform/haptics";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { VStack } from "@/shared/components/layout/Stack";
import { StickyCardSubsectionAnimation } from "./StickyCardSubsectionAnimation";
import { useStickyFeedCardContext } from "./stickyFeedContext";
import { AnimationPhase, useAnimationPhase } from "./useAnimationPhase";

interface Props {
  section: FeedSection;
  /** Its cards. */
  children: ReactNode;
}

/** A section's header, cards and footer where cards snap into place: an intro makes way for them. */
export function StickyContentWrapper({ section: { displayHints, header, footer }, children }: Props) {
  const hasIntro = hasIntroAnimation(displayHints);
  const isStill = useReducedMotion();
  const animationPhase = useAnimationPhase({
    phase: hasIntro ? AnimationPhase.Intro : AnimationPhase.Content,
    shouldOverride: isStill,
  });
  useTickInView();

  const layers = CONTENT_ANIMATION_VALUES[hasIntro ? "intro" : "default"];
  const slide = ({ delay, yTranslation }: typeof layers.header) => ({
    delay,
    yTranslation: isStill ? 0 : yTranslation,
    startsInPlace: !hasIntro,
  });
  return (
    <Box flexGrow={1}>
      <AnimatedContentWrapper animationPhase={animationPhase}>
        <VStack flexGrow={1} gap="space-12">
          {header && (
            <StickyCardSubsectionAnimation {...slide(layers.header)}>
              <SectionHeader header={header} />
            </StickyCardSubsectionAnimation>
          )}
          <StickyCardSubsectionAnimation {...slide(layers.content)} flexGrow={1}>
            {children}
          </StickyCardSubsectionAnimation>
          {footer && (
            <StickyCardSubsectionAnimation {...slide(layers.footer)}>
              <SectionFooter footer={footer} />
            </StickyCardSubsectionAnimation>
          )}
        </VStack>
      </AnimatedContentWrapper>
      {hasIntro && (
        <AnimatedIntroWrapper
          animationPhase={animationPhase}
          yTranslation={CONTENT_ANIMATION_VALUES.intro.content.yTranslation}
        >
          {displayHints?.wordmark?.url && (
            <FastImageBox
              source={{ uri: displayHints.wordmark.url }}
              resizeMode="contain"
              width="100%"
              height={ANIMATED_WORDMARK_HEIGHT}
            />
          )}
          <IntroBadge />
        </AnimatedIntroWrapper>
      )}
    </Box>
  );
}

/** The phone ticks when the card arrives. */
function useTickInView() {
  const { isInView } = useStickyFeedCardContext();
  useAnimatedReaction(
    () => isInView.get(),
    (isNowInView, wasInView) => {
      if (isNowInView && !wasInView) scheduleOnRN(playImpact, "light");
    },
  );
}
