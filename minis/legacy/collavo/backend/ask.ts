import type { AuthFetch } from "./AuthProvider";

/** What the backend says to a question for a user's own boards. A failure is told to the console, and thrown. */
export async function ask(operation: string, authFetch: AuthFetch, url: string, method: string) {
  const failAs = (kind: string) => (error: unknown) => {
    console.error(`${kind} error in ${operation}:`, error);
    console.error(`Error in ${operation}:`, error);
    throw error;
  };
  const response = await authFetch(url, { method }).catch(failAs("Network"));
  return response.json().catch(failAs("JSON parsing"));
}

/** In place of an answer that is none. */
export const refusal = (answer: { error?: string } | null) => ({
  success: false,
  error: answer?.error || "No available data",
  message: null,
  data: null,
  details: null,
});
