import { Children, type ReactNode } from "react";
import { useFeedSectionContext as useLegacySectionContext } from "@/features/feed/legacy/sectionContext";
import { Box } from "@/shared/components/box/Box";

interface Props {
  testId?: string;
  /** With several, the first is the section's header. */
  children: ReactNode;
}

/** One section of the order page, with the space that belongs to it. */
export function Section({ testId, children }: Props) {
  const { sectionId, sectionPosition } = useLegacySectionContext().trackingValues;
  const parts = Children.toArray(children);
  const [header, ...content] = parts;
  return (
    <Box
      testID={testId ?? `SECTION_${sectionId}`}
      paddingTop={sectionPosition > 0 ? "section-gap" : "space-24"}
    >
      {parts.length > 1 ? <Box paddingBottom="space-12">{header}</Box> : header}
      {content}
    </Box>
  );
}
