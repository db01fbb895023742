import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { settings, textScale } from "@/core/theme/textScale";
import { TextScaleContext } from "@/shared/components/text-scale/textScale";
import { Grid } from "./Grid";

const pairs = ["50%", "50%", "50%", "50%"];

test.each([
  ["by two", {}, 1, [...pairs, "50%"]],
  ["with the first alone", { fullWidthItemLayout: "firstItem" }, 1, ["100%", ...pairs]],
  ["with the last alone", { fullWidthItemLayout: "lastItem" }, 1, [...pairs, "100%"]],
  ["half as many beside each other for very large text", { itemsPerRow: 4 }, 1.5, [...pairs, "50%"]],
  ["as told for very large text", { itemsPerRowAtLargeTextScales: 1 }, 2, Array(5).fill("100%")],
] as const)("five items stand %s", async (_case, layout, fontScale, widths) => {
  await render(
    <TextScaleContext value={settings(textScale({ fontScale }))}>
      <Grid data={[1, 2, 3, 4, 5]} {...layout} renderItem={({ item }) => <Text>{item}</Text>} />
    </TextScaleContext>,
  );
  for (const [index, width] of widths.entries()) {
    expect(screen.getByText(String(index + 1)).parent).toHaveStyle({ width });
  }
});
