import { type ReactNode, useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { useConst } from "@/core/state/hooks";
import { usePlaceholderAccumulator } from "@/observability/placeholderContext";
import { PlaceholderAccumulator } from "@/observability/screens/PlaceholderAccumulator";
import { randomUUID } from "@/platform/random";

/** Put around what a screen shows while all of it is loading: it counts as one placeholder as large as the window. */
export function FullScreenPlaceholder({ children }: { children?: ReactNode }) {
  const { reportVisibleArea } = usePlaceholderAccumulator();
  const { width, height } = useWindowDimensions();
  const id = useConst(randomUUID);

  useEffect(() => {
    reportVisibleArea(id, { width, height });
    return () => reportVisibleArea(id, { width: 0, height: 0 });
  }, [id, width, height, reportVisibleArea]);

  return <PlaceholderAccumulator dead>{children}</PlaceholderAccumulator>;
}
