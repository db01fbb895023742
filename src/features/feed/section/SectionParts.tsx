import type { ReactNode } from "react";
import { SectionFooter } from "@/features/feed/footers/SectionFooter";
import { SectionHeader } from "@/features/feed/header/SectionHeader";
import type { FeedSection } from "@/features/feed/types";
import { isSectionCollapsible } from "@/features/feed/vocabulary/displayOptions";
import { Collapsible } from "@/shared/components/collapsible/Collapsible";
import { VStack } from "@/shared/components/layout/Stack";

interface Props {
  section: FeedSection;
  /** Its cards. */
  children: ReactNode;
}

/** The section's header, its cards and its footer. Under some headers the user can fold the rest away. */
export function SectionParts({ section: { id, header, footer, displayHints, virtual }, children }: Props) {
  const rest = (
    <>
      {children}
      {footer && <SectionFooter footer={footer} />}
    </>
  );
  // The further rows of an expandable grid fold away with the first, which has the header.
  if (!isSectionCollapsible(displayHints) || (!header && !virtual)) {
    return (
      <VStack flexGrow={1} gap="space-12">
        {header && <SectionHeader header={header} />}
        {rest}
      </VStack>
    );
  }
  return (
    <Collapsible id={id}>
      {header && (
        <Collapsible.Trigger>
          <SectionHeader header={header} collapsible />
        </Collapsible.Trigger>
      )}
      <Collapsible.Container>
        <VStack gap="space-12" paddingTop={header && "space-12"}>
          {rest}
        </VStack>
      </Collapsible.Container>
    </Collapsible>
  );
}
