/*
 * Checks the widths that pictures are asked for, the opening and closing of accordion sections,
 * the initials of an avatar and the fallback of a badge. The components are rendered for real and
 * judged by what a user could find on the screen or by their style.
 */
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { PixelRatio, Platform } from "react-native";
import { CDN_ORIGIN } from "@/core/endpoints";
import { renderLegacyMini } from "@/testing/renderMini";
import { Accordion, Avatar, Badge, type BadgeVariant, resizeImage, Text } from "./index";

// Puts back the platform and the pixel ratio that the picture tests replace.
afterEach(() => jest.restoreAllMocks());

const picture = `${CDN_ORIGIN}/cdn/shoe`;

// 5% on top makes 105 points of 100. iOS takes the full ratio, 105 × 3 = 315, while Android stops
// at 2 and gets 210. At 1.5 the 157.5 are rounded to 158. Other hosts and a missing address come
// back unchanged.
test.each([
  ["ios", 3, picture, `${picture}?width=315`],
  ["android", 3, picture, `${picture}?width=210`],
  ["android", 1.5, `${picture}?v=2`, `${picture}?v=2&width=158`],
  ["android", 3, "https://pictures.example/shoe", "https://pictures.example/shoe"],
  ["android", 3, undefined, undefined],
] as const)("on %s at a pixel ratio of %d a picture of 100 points, %s, is asked for as %s", (...example) => {
  const [system, pixelRatio, url, resized] = example;
  jest.replaceProperty(Platform, "OS", system);
  jest.spyOn(PixelRatio, "get").mockReturnValue(pixelRatio);
  expect(resizeImage(url, 100)).toBe(resized);
});

describe("an accordion", () => {
  const items = ["Delivery", "Returns", "Payment"].map((title) => ({
    title,
    body: <Text>{`About ${title}`}</Text>,
    isInitiallyOpen: title === "Delivery",
  }));
  // A section that was closed again is still mounted, but the query passes over what is hidden
  // from accessibility.
  const openSections = () => screen.queryAllByText(/^About/).map(({ props }) => props.children);

  test.each([
    [true, ["About Delivery", "About Returns"]],
    [false, ["About Returns"]],
  ])("whose sections stay open: %s", async (alwaysOpen, afterSecond) => {
    const onItemTitlePress = jest.fn();
    await renderLegacyMini(
      <Accordion items={items} alwaysOpen={alwaysOpen} onItemTitlePress={onItemTitlePress} />,
    );
    expect(openSections()).toEqual(["About Delivery"]);
    await userEvent.press(screen.getByRole("button", { name: "Returns", expanded: false }));
    expect(openSections()).toEqual(afterSecond);
    expect(onItemTitlePress).toHaveBeenCalledWith(1, "Returns");
    await userEvent.press(screen.getByRole("button", { name: "Returns", expanded: true }));
    // Closing one section leaves the others alone: Delivery remains in the first case, nothing in
    // the second.
    expect(openSections()).toEqual(afterSecond.filter((text) => text !== "About Returns"));
  });
});

test("initials stand where a picture is missing or doesn't load, but not while it is on its way", async () => {
  const { rerender } = await render(<Avatar title="The Bright Home" source={{ uri: null }} />);
  expect(screen.getByText("BH")).toBeOnTheScreen();
  // No source at all means that it isn't known yet, unlike the null address above, so no initials
  // appear.
  await rerender(<Avatar title="The Bright Home" />);
  expect(screen.queryByText("BH")).toBeNull();
  await rerender(<Avatar title="The Bright Home" source={{ uri: picture }} />);
  expect(screen.queryByText("BH")).toBeNull();
  await fireEvent(screen.getByTestId("avatar-image"), "error", { nativeEvent: { error: "404" } });
  expect(screen.getByText("BH")).toBeOnTheScreen();
  // The picture is still mounted after its error, and loading at last takes the initials away.
  await fireEvent(screen.getByTestId("avatar-image"), "load", {
    nativeEvent: { source: { width: 1, height: 1 } },
  });
  expect(screen.queryByText("BH")).toBeNull();
});

test("a badge of a variant that nobody knows looks like the default", async () => {
  // Every object inherits this name, so it must not pass for a variant.
  await render(<Badge variant={"constructor" as BadgeVariant} text="New" />);
  const look = screen.getByTestId("badgeBox").props.style;
  await render(<Badge text="New" />);
  expect(screen.getByTestId("badgeBox").props.style).toEqual(look);
});
