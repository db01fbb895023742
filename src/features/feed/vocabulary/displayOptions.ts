import { SectionDisplayOption } from "@app/schema";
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
