import { useMinisParams } from "@app/minis-legacy-sdk";
import { useEffect } from "react";
import { useAppNavigation } from "../useAppNavigation";

/** The tabs come anew after each publishing, and must not lead there again. */
const followed = new WeakSet<object>();

/** Opens the board that a link leads to, once for each link. */
export function useOpenSharedBoard() {
  const { entryPointParams } = useMinisParams();
  const navigation = useAppNavigation();
  useEffect(() => {
    const boardId = Number(entryPointParams?.externalID);
    if (!entryPointParams || !boardId || followed.has(entryPointParams)) return;
    // A navigator that has come later than its container forgets where it was sent before its own first effect.
    const timer = setTimeout(() => {
      followed.add(entryPointParams);
      navigation.navigate("BoardDetail", { boardId });
    });
    return () => clearTimeout(timer);
  }, [entryPointParams, navigation]);
}
