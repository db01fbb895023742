import { registeredSectionFooter, type SectionFooterProps } from "@/features/feed/registry";

/** What stands below a section's cards; nothing for a footer that no feature draws. */
export function SectionFooter({ footer }: SectionFooterProps) {
  const Footer = registeredSectionFooter(footer.__typename);
  return Footer ? <Footer footer={footer} /> : null;
}
