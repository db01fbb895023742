import { useEffect, useState } from "react";

const TYPING_PAUSE = 300;

/** What the user has typed, once they pause, so that not each letter is searched for. Null when it is empty. */
export function useDelayedText(text: string | null | undefined) {
  const [delayed, setDelayed] = useState(text || null);
  useEffect(() => {
    const timer = setTimeout(() => setDelayed(text || null), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  return delayed;
}
