import { useMemo } from "react";
import type { BoardDetails, BoardPage, Draft, PublishBody } from "../board";
import { type AuthFetch, useAuthContext } from "./AuthProvider";
import { ENDPOINTS } from "./endpoints";
import { canBeContinued } from "./records";

/** What the backend does for boards and drafts. Each operation fails with the backend's own words, where it has some. */
export interface BoardService {
  /** The boards of everybody, the newest first. Further pages begin after the cursor of the one before. */
  fetchFeed: (after?: string) => Promise<BoardPage>;
  /** All of the user's. */
  fetchDrafts: () => Promise<Draft[]>;
  getBoardDetails: (boardId: number) => Promise<{ data: BoardDetails }>;
  /** The same key means the same board: whoever got no answer can ask again. */
  createBoard: (request: { board: PublishBody; key: string }) => Promise<{ data: { board_id: number } }>;
  /** Whether a board came with this key. Without an answer nobody knows, and it is taken for a no. */
  isPublished: (key: string) => Promise<boolean>;
  editBoard: (request: { board_id: number; board: PublishBody }) => Promise<{ data: { board_id: number } }>;
  /** One with the id of another takes its place. */
  saveDraft: (draft: Draft) => Promise<void>;
  /** Nothing happens when it is gone already. */
  deleteDraft: (createdAt: string) => Promise<void>;
  setLiked: (boardId: number, liked: boolean) => Promise<void>;
  setPrivate: (boardId: number, isPrivate: boolean) => Promise<void>;
}

/** Undefined until the user's keys are there. */
export function useBoardService(): BoardService | undefined {
  const { authFetch } = useAuthContext();
  return useMemo(() => (authFetch ? createBoardService(authFetch) : undefined), [authFetch]);
}

function createBoardService(authFetch: AuthFetch): BoardService {
  async function ask(method: string, address: string, query: Record<string, string> = {}, body?: object) {
    const search = new URLSearchParams(query).toString();
    const send = () =>
      authFetch(search ? `${address}?${search}` : address, {
        method,
        ...(body && { headers: { "Content-Type": "application/json" }, body: JSON.stringify(body) }),
      });
    // A change whose answer got lost may be made all the same. To make it twice changes nothing.
    const response = await (method === "GET" ? send() : send().catch(send));
    const answer = await response.json().catch(() => null);
    if (response.ok && answer?.success) return answer;
    throw new Error(answer?.error ?? `The boards' backend answered ${response.status}`);
  }

  return {
    fetchFeed: (after) => ask("GET", ENDPOINTS.FEED, after ? { after_cursor: after } : {}),
    fetchDrafts: async () => (await ask("GET", ENDPOINTS.DRAFTS)).data.drafts.filter(canBeContinued),
    getBoardDetails: (boardId) => ask("GET", ENDPOINTS.BOARD, { board_id: String(boardId) }),
    createBoard: (request) => ask("POST", ENDPOINTS.BOARD, {}, request),
    isPublished: (key) =>
      ask("GET", ENDPOINTS.BOARD, { key }).then(
        () => true,
        () => false,
      ),
    editBoard: (request) => ask("PUT", ENDPOINTS.BOARD, {}, request),
    saveDraft: (draft) => ask("PUT", ENDPOINTS.DRAFTS, {}, { draft }),
    deleteDraft: (createdAt) => ask("DELETE", ENDPOINTS.DRAFTS, { created_at: createdAt }),
    setLiked: (boardId, liked) => ask("PUT", ENDPOINTS.LIKE, {}, { board_id: boardId, liked }),
    setPrivate: (boardId, isPrivate) =>
      ask("PUT", ENDPOINTS.PRIVACY, {}, { board_id: boardId, private: isPrivate }),
  };
}
