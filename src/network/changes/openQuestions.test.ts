import { sleep } from "@/core/lib/sleep";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { CurrentUserDocument } from "@/network/session/currentUser.generated";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { askOpenQuestions, forgetOpenQuestions, keepQuestion } from "./openQuestions";

const question = { query: CurrentUserDocument, variables: {} };

/** How often the next start asks. */
async function start() {
  // The phone has stored what the run before left it.
  await sleep(0);
  appBootPriorityLink.ungateImmediately();
  const requests = fakeNetwork({ CurrentUser: { currentUser: null, accounts: [] } });
  jest.useFakeTimers();
  const asked = askOpenQuestions(buildApolloClient());
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await asked;
  return requests.length;
}

test("what became of a change is asked after the app was closed over it, until the server must be done", async () => {
  keepQuestion(question);
  expect(await start()).toBeGreaterThan(1);
  expect(await start()).toBe(0);
});

test.each([
  ["that was answered", (forget: () => void) => forget()],
  ["of a user who has signed out", () => forgetOpenQuestions()],
])("nothing is asked of a change %s", async (_case, end) => {
  end(keepQuestion(question));
  expect(await start()).toBe(0);
});
