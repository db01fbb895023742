import { SectionContentOption, SectionDisplayOption } from "@app/schema";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";

type Hints = Pick<SectionDisplayHints, "options"> | null | undefined;

export const hasSectionDisplayOption = ({
  displayHints,
  option,
}: {
  displayHints: Hints;
  option: SectionDisplayOption;
}) => displayHints?.options?.includes(option) ?? false;

export const isSectionCollapsible = (displayHints: Hints) =>
  hasSectionDisplayOption({ displayHints, option: SectionDisplayOption.COLLAPSIBLE });

/** The section's card first shows its picture alone. An option of its contents: the one for its display means nothing. */
export const hasIntroAnimation = (
  displayHints: Pick<SectionDisplayHints, "contentHints"> | null | undefined,
) => displayHints?.contentHints?.options?.includes(SectionContentOption.INTRO_ANIMATION) ?? false;
