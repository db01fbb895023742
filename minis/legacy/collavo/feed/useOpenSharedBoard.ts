import { useFollowLink, useMinisParams } from "@app/minis-legacy-sdk";
import { useAppNavigation } from "../useAppNavigation";

/** Opens the board that a link leads to. */
export function useOpenSharedBoard() {
  const { entryPointParams } = useMinisParams();
  const navigation = useAppNavigation();
  const boardId = Number(entryPointParams?.externalID);
  useFollowLink(boardId ? entryPointParams : undefined, () =>
    navigation.navigate("BoardDetail", { boardId }),
  );
}
