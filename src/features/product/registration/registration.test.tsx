import { fireEvent, screen } from "@testing-library/react-native";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import type { NotificationsPermission } from "@/platform/notifications/types";
import { renderApp } from "@/testing/renderApp";
import { InfoRegistered } from "./InfoRegistered";

const drop = (start: string) =>
  ({
    challenges: [
      {
        __typename: "ProductDropsAvailablePeriodChallengeType",
        periodEvaluation: {
          __typename: "ProductDropsAvailablePeriodChallengeOutsidePeriod",
          availablePeriod: { start },
        },
      },
    ],
  }) as unknown as ProductDropFragment;

test.each<[NotificationsPermission | undefined, string | undefined, RegExp]>([
  ["authorized", undefined, /Be here on Sep 4, 2026/],
  ["undetermined", "Turn on notifications", /Let us tell you/],
  ["rejected", "Open settings", /in your settings/],
  [undefined, undefined, /Be here on Sep 4, 2026/],
])("who is in and has notifications %s is offered %s", async (permission, offer, text) => {
  const presses = { "Turn on notifications": jest.fn(), "Open settings": jest.fn() };
  await renderApp(
    <InfoRegistered
      productDrop={drop("2026-09-04T20:30:00")}
      permission={permission}
      onEnablePushNotification={presses["Turn on notifications"]}
      onDeviceSettings={presses["Open settings"]}
    />,
  );
  screen.getByText(text);
  const button = screen.queryByRole("button");
  if (button) await fireEvent.press(button);
  expect(Object.entries(presses).flatMap(([name, { mock }]) => mock.calls.map(() => name))).toEqual(
    offer ? [offer] : [],
  );
});
