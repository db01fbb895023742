import { fireEvent, render, screen } from "@testing-library/react-native";
import { initialsOf } from "@/core/lib/initialsOf";
import { setConnected } from "@/testing/setConnected";
import { Avatar } from "./Avatar";
import { AvatarTextPlaceholder } from "./AvatarTextPlaceholder";
import { getAvatarVariant } from "./avatarTextVariants";

/** Screen readers pass over initials. */
const drawn = { includeHiddenElements: true };

test.each([
  ["Olive", "O"],
  ["Bright Home", "BH"],
  ["The Bright  Home", "BH"],
  ["Bright Home Goods", "B"],
  ["🌿 Leaf", "🌿L"],
  ["the", ""],
  [undefined, ""],
])("the initials of %s are %s", (name, initials) => expect(initialsOf(name)).toBe(initials));

test("a font that replaces only the family keeps the size's other measures", async () => {
  await render(
    <AvatarTextPlaceholder sizeKey="xxs" rezeName="Olive" fontOverride={{ fontFamily: "Serif" }} />,
  );
  expect(screen.getByText("O", drawn)).toHaveStyle({ fontFamily: "Serif", fontSize: 8, lineHeight: 16 });
  expect(getAvatarVariant("sm")).toBeUndefined();
});

test("initials stand in for a picture that fails, until there is another one, or a connection", async () => {
  const onError = jest.fn();
  const logo = (url: string) => (
    <Avatar image={{ url, altText: "Logo" }} name="Bright Home" onError={onError} />
  );
  const { rerender } = await render(logo("https://a.example/broken.png"));
  expect(screen.queryByText("BH", drawn)).toBeNull();

  await fireEvent(screen.getByLabelText("Logo"), "error", { nativeEvent: { error: "404" } });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(screen.getByText("BH", drawn)).toBeOnTheScreen();

  await rerender(logo("https://a.example/new.png"));
  expect(screen.getByLabelText("Logo")).toBeOnTheScreen();

  await setConnected(false);
  await fireEvent(screen.getByLabelText("Logo"), "error", { nativeEvent: { error: "offline" } });
  expect(screen.queryByLabelText("Logo")).toBeNull();
  await setConnected(true);
  expect(screen.getByLabelText("Logo")).toBeOnTheScreen();
});
