/*
 * Renders the order's button with made-up extension data, checks its label case by case, then
 * checks where a press leads. The cases start from settings that offer returns and change one or
 * two things at a time.
 */
import { screen, userEvent } from "@testing-library/react-native";
import { Linking } from "react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { Render } from "./Render";

/**
 * The "&" tests the encoding: left as it is, it would end the parameter `c` after its first
 * letter.
 */
const on = { isExtensionEnabled: true, subscriptionStatus: "active", companyIdentifier: "c&a" };

const data = (settings: object | null, isReturnCreated = false, status = "SUCCESS") => ({
  reze: { metafield: settings && { value: JSON.stringify(settings) } },
  order: {
    id: "gid://corvane/Order/19",
    email: "sam+soap@mail.example",
    metafield: { value: JSON.stringify({ isReturnCreated }) },
    fulfillments: { nodes: [{ status }] },
  },
});

/**
 * A lone brace makes JSON.parse throw, so getBrandData gives undefined, not empty settings.
 */
const unreadable = { reze: { metafield: { value: "{" } } };

// Undefined means no button. A return already made wins over an order that hasn't arrived, but not
// over a subscription that has ended.
test.each<[string, object, string | undefined]>([
  ["an order that has come", data(on), "Start a return"],
  ["one that is on its way", data(on, false, "PENDING"), undefined],
  [
    "one on its way, where that doesn't matter",
    data({ ...on, allowOrderUnfulfilled: "true" }, false, "PENDING"),
    "Start a return",
  ],
  [
    "one on its way, where the setting is no text",
    data({ ...on, allowOrderUnfulfilled: true }, false, "PENDING"),
    undefined,
  ],
  ["one that has a return", data(on, true, "PENDING"), "Manage returns"],
  ["a store that has stopped paying", data({ ...on, subscriptionStatus: "inactive" }, true), undefined],
  ["a store without settings", data(null), undefined],
  ["settings that can't be read", unreadable, undefined],
])("%s", async (_case, extensionData, text) => {
  await renderLegacyMini(<Render extensionData={extensionData} />);
  expect(screen.queryByRole("button")?.props.accessibilityLabel).toBe(text);
});

test("the button stays when newer data can't be read, and leads to the order's return", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue();
  const { rerender } = await renderLegacyMini(<Render extensionData={data(on)} />);
  // useBrandData falls back to the brand it read last, so the button must survive this.
  await rerender(<Render extensionData={unreadable} />);
  await userEvent.press(screen.getByRole("button", { name: "Start a return" }));
  // Reading searchParams turns a bare "+" into a space, so the address matches only if it was sent
  // encoded.
  const { pathname, searchParams } = new URL(String(openURL.mock.lastCall?.[0]));
  expect([pathname, Object.fromEntries(searchParams)]).toEqual([
    "/dovetal/return/new",
    { c: "c&a", orderId: "19", orderEmail: "sam+soap@mail.example", tovominis: "true" },
  ]);
});
