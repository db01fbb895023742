import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { CardboardBox } from "./CardboardBox";

interface Props {
  /** Default 3, with three boxes each. */
  rows?: number;
  /** Of the user's order. */
  imageUrl?: string;
  isPlaying: boolean;
  onReady?: () => void;
}

const DELAYS = [0, 400, 500, 600, 700, 800, 900, 1000, 1100];
const IN_A_ROW = 3;

/** What the user has bought, and the packages that come on top of it. */
export const CardboardBoxes = ({ rows = 3, imageUrl, isPlaying, onReady }: Props) => (
  <VStack gap="space-16" {...accessibilityParams("decorative element")}>
    {Array.from({ length: rows }, (_, row) => (
      <HStack key={String(row)}>
        {DELAYS.slice(IN_A_ROW * row, IN_A_ROW * (row + 1)).map((delay, column) => {
          const isFirst = row + column === 0;
          return (
            <CardboardBox
              key={delay}
              imageIndex={IN_A_ROW * row + column + 1}
              first={isFirst}
              last={column === IN_A_ROW - 1}
              delay={delay}
              isPlaying={isPlaying}
              {...(isFirst && { imageUrl, onReady })}
            />
          );
        })}
      </HStack>
    ))}
  </VStack>
);
