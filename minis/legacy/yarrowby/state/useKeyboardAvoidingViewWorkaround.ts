import { useEffect, useState } from "react";

const DELAY = 2500;

/** Whether the layout may make room for the keyboard: while the mini's screen comes in, its place is measured wrong. */
export function useKeyboardAvoidingViewWorkaround() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isReady;
}
