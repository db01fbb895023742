import { fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import { NotificationIconContainer } from "./NotificationIconContainer";

test.each([
  ["default", 120, undefined],
  ["header", 120, "+99"],
  ["header", 0, undefined],
] as const)("the %s bell leads to the notifications, and counts %s", async (variant, unreadCount, text) => {
  const { navigation } = await renderNavigation(<NotificationIconContainer variant={variant} />, {
    network: { UnreadNotificationsCount: { notificationFeed: { unreadCount } } },
  });
  if (text) await screen.findByText(text);
  else expect(screen.queryByText("+99")).toBeNull();
  // The home screen behind has a bell too.
  await fireEvent.press(screen.getAllByLabelText("Notifications").at(-1) as never);
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Notifications");
});
