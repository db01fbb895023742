import { useMemo } from "react";
import { type AuthFetch, useAuthContext } from "./AuthProvider";
import { ask, refusal } from "./ask";
import { ENDPOINTS } from "./endpoints";

interface Deletion {
  success: boolean;
  error?: string;
}

/** Gives what deletes one of the user's boards, once their keys are there. A refusal is an answer too. */
export function useDeleteBoard() {
  const { authFetch } = useAuthContext();
  return useMemo(() => authFetch && ((boardId: number) => deleteBoard(authFetch, boardId)), [authFetch]);
}

async function deleteBoard(authFetch: AuthFetch, boardId: number): Promise<Deletion> {
  const answer = await ask(
    "deleteBoard",
    authFetch,
    `${ENDPOINTS.DELETE_BOARD}?board_id=${boardId}`,
    "DELETE",
  );
  return answer && !answer.error ? answer : refusal(answer);
}
