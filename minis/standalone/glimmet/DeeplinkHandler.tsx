import { useDeeplink } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { useAppNavigation } from "./useAppNavigation";

/** Opens what the link is about with which the mini was opened. */
export function DeeplinkHandler() {
  const navigation = useAppNavigation();
  const publicId = useDeeplink().queryParams?.public_id;
  const followed = useRef<string>(undefined);
  useEffect(() => {
    // While the mini's first screen comes in, the navigator still sets its own first state, over any other.
    const timer = setTimeout(() => {
      if (!publicId || followed.current === String(publicId)) return;
      followed.current = String(publicId);
      navigation.navigate("SharedContent", { publicId: followed.current });
    });
    return () => clearTimeout(timer);
  }, [navigation, publicId]);
  return null;
}
