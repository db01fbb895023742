import { useApolloClient } from "@apollo/client/react";
import { EphemeralMessageHandleEnum } from "@app/schema";
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import { Text } from "react-native";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { beginSession } from "@/network/session/authentication";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { keyValueStore } from "@/platform/keyValueStore";
import { renderApp } from "@/testing/renderApp";
import { useTermsOfServiceAndPrivacyPolicySheet } from "./useTermsOfServiceAndPrivacyPolicySheet";

jest.mock("@/platform/inAppBrowser");

function Home() {
  const client = useApolloClient();
  useEffect(() => beginSession(client, "12"), [client]);
  const { status, render, dismiss } = useTermsOfServiceAndPrivacyPolicySheet();
  return (
    <>
      <Text>{status}</Text>
      {status === "active" && render?.({ onDismiss: () => dismiss?.() })}
    </>
  );
}

const { TOS_AND_PP_20231106: handle } = EphemeralMessageHandleEnum;
const message = (viewed: boolean) => ({ __typename: "EphemeralMessage", handle, viewed });
const messages = (...ephemeralMessages: object[]) => ({
  currentUser: { __typename: "User", id: "12", ephemeralMessages },
});
const before = "2023-01-01T00:00:00.000Z";
const after = "2024-01-01T00:00:00.000Z";

test.each([
  ["whoever knew the former terms", before, messages(), "active"],
  ["nobody who came later", after, messages(), "inactive"],
  ["nobody who has confirmed it", before, messages(message(true)), "inactive"],
  ["whom the server names", after, messages(message(false)), "active"],
  ["nobody when the server fails, so that other popups get their turn", before, new Error(), "inactive"],
])("the notice is for %s", async (_, firstLaunch, EphemeralMessages, status) => {
  await keyValueStore.setItem("first-launch-date", firstLaunch);
  await renderApp(<Home />, { network: { EphemeralMessages } });
  expect(await screen.findByText(status)).toBeOnTheScreen();
});

test("its links open the documents, and its button ends it", async () => {
  await keyValueStore.setItem("first-launch-date", before);
  const { requests } = await renderApp(<Home />, {
    network: {
      EphemeralMessages: messages(),
      EphemeralMessageMarkAsViewed: {
        ephemeralMessageMarkAsViewed: { ephemeralMessage: message(true), userErrors: [] },
      },
    },
  });
  await fireEvent.press(await screen.findByText("Privacy Policy"));
  expect(openInAppBrowser).toHaveBeenCalledWith(EXTERNAL_LINKS.PRIVACY_POLICY, expect.anything());

  await fireEvent.press(screen.getByText("Got it"));
  await waitFor(() => expect(screen.getByText("inactive")).toBeOnTheScreen());
  expect(requests.at(-1)?.sent).toEqual({ handle });
});
