/*
 * Reads public_id from the link's query and opens the shared result with it. If it is absent,
 * empty or not a string, useFollowLink gets undefined.
 */
import { useDeeplink, useFollowLink } from "@app/minis-sdk";
import { useAppNavigation } from "./useAppNavigation";

/** Opens the result that a link leads to. */
export function useHandleDeeplink() {
  const { queryParams } = useDeeplink();
  const navigation = useAppNavigation();
  const publicId = queryParams?.public_id;
  const isShared = typeof publicId === "string" && publicId !== "";
  useFollowLink(isShared ? queryParams : undefined, () =>
    navigation.navigate("SharedContent", { publicId: String(publicId) }),
  );
}
