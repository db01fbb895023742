import { useFalAi } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { dataUrlOf, MODEL } from "./model";

/** One pixel. */
const PICTURE =
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==";

/** Gets the model ready while the user still looks for a photo. */
export function useWarmUpFalAi() {
  const fal = useFalAi();
  const hasBegun = useRef(false);
  useEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    fal
      .subscribe(MODEL, {
        input: { prompt: "Dummy", image_url: dataUrlOf(PICTURE) },
        // The photo's own questions count against the same limit.
        pollInterval: 10_000,
      })
      .catch((error) => console.log("Failed to warm up FalAI:", error));
  }, [fal]);
}
