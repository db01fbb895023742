import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { decide } from "@/platform/notifications/index.web";
import { renderScreen } from "@/testing/renderScreen";
import { NotificationsSettingsScreen } from "./NotificationsSettingsScreen";

const setting = (type: string | null, push: boolean) => ({ type, label: `About ${type}`, push });

/** A server that keeps the user's choices, but for one kind. */
function network() {
  let settings = [
    setting("orders", true),
    setting(null, true),
    setting("prices", false),
    setting("safety", true),
  ];
  const notificationSubscriptions = () => ({
    __typename: "NotificationSubscriptions",
    id: "1",
    settings: { sections: [{ settings: settings.slice(0, 2) }, { settings: settings.slice(2) }] },
  });
  return {
    NotificationSubscriptions: () => ({ notificationSubscriptions: notificationSubscriptions() }),
    NotificationSubscriptionUpdate: ({ type, push }: { type?: string; push?: boolean }) => {
      const isRefused = type === "safety";
      if (!isRefused) settings = settings.map((one) => (one.type === type ? { ...one, push: !!push } : one));
      if (type === "orders") throw new Error("The answer got lost");
      return {
        notificationSubscriptionUpdate: {
          notificationSubscriptions: isRefused ? null : notificationSubscriptions(),
          userErrors: isRefused ? [{ message: "These stay on" }] : [],
        },
      };
    },
  };
}

const shown = () =>
  screen
    .getAllByRole("switch")
    .map(({ props }) => `${props.accessibilityLabel}: ${props.accessibilityState.checked}`);

test("each kind is switched by itself, and one that the server keeps goes back and says why", async () => {
  const { requests } = await renderScreen(<NotificationsSettingsScreen />, { network: network() });
  await screen.findByLabelText("About orders");
  expect(shown()).toEqual(["About orders: true", "About prices: false", "About safety: true"]);

  await fireEvent.press(screen.getByLabelText("About prices"));
  await fireEvent.press(screen.getByLabelText("About safety"));
  await waitFor(() =>
    expect(requests.map(({ sent }) => sent).slice(1)).toEqual([
      { type: "prices", push: true },
      { type: "safety", push: false },
    ]),
  );
  await waitFor(() =>
    expect(shown()).toEqual(["About orders: true", "About prices: true", "About safety: true"]),
  );
  expect(sharedSlot("toastDescription", null).value).toMatchObject({ type: "error", text: "These stay on" });
});

test("a kind is switched though the answer got lost", async () => {
  await renderScreen(<NotificationsSettingsScreen />, { network: network() });
  await fireEvent.press(await screen.findByLabelText("About orders"));
  await waitFor(() => expect(shown()[0]).toBe("About orders: false"));
});

test.each([
  ["undetermined", /^Turn them on/],
  ["rejected", /phone’s settings/],
] as const)("who has notifications %s learns that nothing comes", async (permission, text) => {
  decide(permission);
  await renderScreen(<NotificationsSettingsScreen />, { network: network() });
  await screen.findByText(text);
  decide(undefined);
});
