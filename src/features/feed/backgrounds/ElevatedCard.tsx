import type { ReactNode } from "react";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { useCardLook } from "./cardLook";

interface ElevatedCardProps {
  displayHints?: SectionDisplayHints | null;
  children?: ReactNode;
}

/** The card of a section that does nothing when pressed. */
export const ElevatedCard = ({ displayHints, children }: ElevatedCardProps) => (
  <ElevatedBox {...useCardLook(displayHints)} pointerEvents="box-none">
    {children}
  </ElevatedBox>
);
