import { EphemeralMessageHandleEnum } from "@app/schema";
import { act, waitFor } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { useAuthentication } from "./authentication";
import { useEphemeralMessages } from "./EphemeralMessagesProvider";

const { SAFETY_SETTINGS_TOOL_TIP: handle } = EphemeralMessageHandleEnum;
const message = (viewed: boolean) => ({ __typename: "EphemeralMessage", handle, viewed });

let messages: ReturnType<typeof useEphemeralMessages>;
let user: ReturnType<typeof useAuthentication>;
function Screen() {
  user = useAuthentication();
  messages = useEphemeralMessages();
  return null;
}

test("a message counts as viewed once the server has taken it in", async () => {
  let userErrors = [{ __typename: "UserError", field: null, message: "no", code: "ERROR_SAVING" }];
  const { requests } = await renderApp(<Screen />, {
    network: {
      EphemeralMessages: {
        currentUser: { __typename: "User", id: "12", ephemeralMessages: [message(false)] },
      },
      EphemeralMessageMarkAsViewed: () => ({
        ephemeralMessageMarkAsViewed: { ephemeralMessage: message(true), userErrors },
      }),
      EphemeralMessageMarkAsNotViewed: () => ({
        ephemeralMessageMarkAsNotViewed: { ephemeralMessages: [message(false)], userErrors },
      }),
    },
  });
  // Nobody is signed in.
  expect(requests).toEqual([]);
  await act(async () => {
    user.isLoggedIn.value = true;
  });
  const isViewed = () => messages.ephemeralMessages?.find((it) => it.handle === handle)?.viewed;
  await waitFor(() => expect(isViewed()).toBe(false));

  expect(await act(() => messages.ephemeralMessageMarkAsViewed(handle))).toBeUndefined();
  expect(isViewed()).toBe(false);
  await expect(messages.ephemeralMessageMarkAsNotViewed([handle])).rejects.toThrow("User errors from");

  userErrors = [];
  await act(() => messages.ephemeralMessageMarkAsViewed(handle));
  await waitFor(() => expect(isViewed()).toBe(true));
});
