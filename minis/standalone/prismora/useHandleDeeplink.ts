import { useDeeplink } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { useAppNavigation } from "./useAppNavigation";

/** Opens the result that a link leads to, once for each link: whoever goes back wants their own. */
export function useHandleDeeplink() {
  const { queryParams } = useDeeplink();
  const navigation = useAppNavigation();
  const followed = useRef<typeof queryParams>(undefined);
  useEffect(() => {
    if (followed.current === queryParams) return;
    followed.current = queryParams;
    const publicId = queryParams?.public_id;
    if (typeof publicId === "string" && publicId) navigation.navigate("SharedContent", { publicId });
  }, [queryParams, navigation]);
}
