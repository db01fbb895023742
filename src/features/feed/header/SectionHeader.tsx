import type { SectionHeader as Header } from "@/features/feed/serverTypes";
import { isSectionGeneralHeader } from "@/features/feed/vocabulary/headers";
import { SectionGeneralHeader } from "./SectionGeneralHeader";

interface Props {
  header: Header;
  /** The header of a section that can be folded away. */
  collapsible?: boolean;
}

/** What the server puts over a section; nothing for a kind that the app doesn't know. */
export const SectionHeader = ({ header, collapsible = false }: Props) =>
  isSectionGeneralHeader(header) ? <SectionGeneralHeader header={header} collapsible={collapsible} /> : null;
