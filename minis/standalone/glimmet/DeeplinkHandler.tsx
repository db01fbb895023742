import { useDeeplink, useFollowLink } from "@app/minis-sdk";
import { useAppNavigation } from "./useAppNavigation";

/** Opens what the link is about with which the mini was opened. */
export function DeeplinkHandler() {
  const navigation = useAppNavigation();
  const { queryParams } = useDeeplink();
  const publicId = queryParams?.public_id;
  useFollowLink(publicId ? queryParams : undefined, () =>
    navigation.navigate("SharedContent", { publicId: String(publicId) }),
  );
  return null;
}
