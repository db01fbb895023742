import { render } from "@testing-library/react-native";
import { tovoAppLightTheme } from "@/shared/components/theme/theme";
import { Text } from "./Text";

test("a text inside another keeps the variant and colour around it", async () => {
  const { getByText } = await render(
    <Text variant="caption" color="text-critical">
      Only <Text fontWeight="700">today</Text>
    </Text>,
  );
  expect(getByText("today")).not.toHaveStyle({ fontSize: 17 });
  expect(getByText("today")).not.toHaveStyle({ color: tovoAppLightTheme.colors.text });
  expect(getByText("today")).toHaveStyle({ fontFamily: "GoodSansText-Bold" });
});
