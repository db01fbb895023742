import { type ReactNode, useEffect, useState } from "react";
import { whenIdle } from "@/core/lib/whenIdle";
import { Box, type BoxProps } from "@/shared/components/box/Box";

interface Props {
  children?: ReactNode;
  /** Milliseconds more. */
  delay?: number;
  placeholder?: ReactNode;
  placeholderBoxProps?: BoxProps;
}

/** Draws its children once the screen has opened, so that heavy ones do not hold it up. */
export function AfterInteraction({ children, delay, placeholder, placeholderBoxProps }: Props) {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const cancel = whenIdle(() => {
      timer = setTimeout(() => setReady(true), delay || 1);
    });
    return () => {
      cancel();
      clearTimeout(timer);
    };
  }, [delay]);

  if (isReady) return children;
  return placeholder ? <Box {...placeholderBoxProps}>{placeholder}</Box> : null;
}
