import { useDeeplink } from "@app/minis-sdk";
import { useEffect } from "react";
import { useAppNavigation } from "./useAppNavigation";

/** Opens what the link is about with which the mini was opened. */
export function DeeplinkHandler() {
  const navigation = useAppNavigation();
  const publicId = useDeeplink().queryParams?.public_id;
  useEffect(() => {
    if (publicId) navigation.navigate("SharedContent", { publicId: String(publicId) });
  }, [navigation, publicId]);
  return null;
}
