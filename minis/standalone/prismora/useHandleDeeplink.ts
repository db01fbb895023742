import { useDeeplink } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { useAppNavigation } from "./useAppNavigation";

/** Opens the result that a link leads to, once for each link: whoever goes back wants their own. */
export function useHandleDeeplink() {
  const { queryParams } = useDeeplink();
  const navigation = useAppNavigation();
  const followed = useRef<typeof queryParams>(undefined);
  useEffect(() => {
    const publicId = queryParams?.public_id;
    if (typeof publicId !== "string" || !publicId || followed.current === queryParams) return;
    // A navigator that has come later than its container forgets where it was sent before its own first effect.
    const timer = setTimeout(() => {
      followed.current = queryParams;
      navigation.navigate("SharedContent", { publicId });
    });
    return () => clearTimeout(timer);
  }, [queryParams, navigation]);
}
