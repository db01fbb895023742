import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";
import { Box, type BoxProps } from "@/shared/components/box/Box";

/** Around what fades or rolls out of sight but stays mounted: hidden, nobody can press, focus or hear it. */
export function Appearing({ isShown, ...props }: BoxProps & { isShown: boolean }) {
  return (
    <Box
      ref={useInert(!isShown)}
      pointerEvents={isShown ? "box-none" : "none"}
      {...hideFromAccessibility(!isShown)}
      {...props}
    />
  );
}
