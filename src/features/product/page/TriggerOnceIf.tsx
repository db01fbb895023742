import { useEffect, useRef } from "react";

interface Props {
  condition: boolean;
  callback: () => void;
}

/** Calls back the first time that the condition holds, and never again. */
export function TriggerOnceIf({ condition, callback }: Props) {
  const isDone = useRef(false);
  useEffect(() => {
    if (!condition || isDone.current) return;
    isDone.current = true;
    callback();
  }, [condition, callback]);
  return null;
}
