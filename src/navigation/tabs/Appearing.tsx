import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { useInert } from "@/shared/components/modal/coverage";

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
