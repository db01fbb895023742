import { useEffect } from "react";
import { setOpenMini } from "@/network/links/miniLinks";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { stripRemoteMiniAppPrefix } from "./storageKeys";

/** While it is there, the app's requests name the mini around it. */
export function MiniAppIDSetter() {
  const { handle } = useMiniAppContext(true);
  useEffect(() => setOpenMini(stripRemoteMiniAppPrefix(handle)), [handle]);
  return null;
}
