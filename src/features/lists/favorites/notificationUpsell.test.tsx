import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { NotificationsPermission } from "@/platform/notifications/types";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { FavoritesNotificationUpsell } from "./FavoritesNotificationUpsell";

let mockPermission: NotificationsPermission;
jest.mock("@/platform/notifications", () => ({
  checkPermissions: async () => mockPermission,
  async requestPermission() {
    mockPermission = "authorized";
  },
}));

function Shopper({ account }: { account?: "BasicAccount" }) {
  useSignedInUser(account);
  return <FavoritesNotificationUpsell />;
}
const banner = /^Turn on notifications/;

test("who was never asked can turn notifications on", async () => {
  mockPermission = "undetermined";
  await renderApp(<Shopper account="BasicAccount" />);
  await fireEvent.press(await screen.findByLabelText(banner));
  await waitFor(() => expect(screen.queryByLabelText(banner)).toBeNull());
  expect(mockPermission).toBe("authorized");
});

test.each([
  ["a guest", undefined, "undetermined"],
  ["who has said no", "BasicAccount", "rejected"],
] as const)("%s is not asked", async (_case, account, permission) => {
  mockPermission = permission;
  await renderApp(<Shopper account={account} />);
  expect(screen.queryByLabelText(banner)).toBeNull();
});
