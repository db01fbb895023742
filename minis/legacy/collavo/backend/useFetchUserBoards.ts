import { useMemo } from "react";
import type { BoardPage } from "../board";
import { type AuthFetch, useAuthContext } from "./AuthProvider";
import { ask, refusal } from "./ask";
import { ENDPOINTS } from "./endpoints";

interface Wish {
  per_page?: number;
  /** The end of the page before. */
  after_cursor?: string;
}

const nothing: BoardPage["data"] = {
  boards: [],
  page_info: { start_cursor: "", end_cursor: "", has_next_page: false },
  contest_img_url: null,
};

/** Gives what asks for a page of the user's own boards, once their keys are there. A refusal is an answer too. */
export function useFetchUserBoards() {
  const { authFetch } = useAuthContext();
  return useMemo(() => authFetch && ((wish?: Wish) => fetchUserBoards(authFetch, wish)), [authFetch]);
}

async function fetchUserBoards(
  authFetch: AuthFetch,
  { per_page = 3, after_cursor }: Wish = {},
): Promise<BoardPage> {
  const query = new URLSearchParams({ per_page: String(per_page), ...(after_cursor && { after_cursor }) });
  const answer = await ask("fetchUserBoards", authFetch, `${ENDPOINTS.USER_BOARDS}?${query}`, "GET");
  return answer?.data?.boards && !answer.error ? answer : { ...refusal(answer), data: nothing };
}
