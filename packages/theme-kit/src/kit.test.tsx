import { act, render } from "@testing-library/react-native";
import { Dimensions, View } from "react-native";
import { createThemeKit, type KitTheme, ThemeProvider } from "./index";

const day = {
  type: "light",
  colors: { ink: "#111111" },
  spacing: { small: 4, "-small": -4, large: 40 },
  borderRadii: { soft: 8, round: 999 },
  textVariants: { body: { fontFamily: "Sans", fontSize: { narrow: 14, wide: 17 }, lineHeight: 20 } },
  breakpoints: { narrow: 0, wide: 321, widest: 768 },
  fontOfWeight: { "700": "Sans-Bold" },
} as const satisfies KitTheme;
const night: KitTheme = { ...day, type: "dark", colors: { ink: "#EEEEEE" } };

const { useResolver, useTheme } = createThemeKit(day);

type Props = { [name: string]: unknown };

const Box = (props: Props) => <View {...useResolver().box(props)} />;
const Words = (props: Props) => <View {...useResolver().text(props, { variant: "body", color: "ink" })} />;
const Type = () => <View testID={useTheme().type} />;

async function setWidth(width: number) {
  const screen = { width, height: 800, scale: 2, fontScale: 1 };
  await act(async () => Dimensions.set({ window: screen, screen }));
}

test.each([
  [320, { paddingTop: 4, marginLeft: undefined }],
  [390, { paddingTop: 40, marginLeft: -4 }],
  [1024, { paddingTop: 40, marginLeft: 40 }],
])("at a width of %d the widest breakpoint reached that the record names counts", async (width, style) => {
  await setWidth(390);
  const { getByTestId } = await render(
    <ThemeProvider theme={day}>
      <Box
        testID="box"
        paddingTop={{ narrow: "small", wide: "large" }}
        marginLeft={{ wide: "-small", widest: "large" }}
      />
    </ThemeProvider>,
  );
  await setWidth(width);
  expect(getByTestId("box")).toHaveStyle(style);
});

test("the nearest theme counts, and the caller's style comes last", async () => {
  const { getByTestId } = await render(
    <ThemeProvider theme={night}>
      <Box testID="outer" backgroundColor="ink" padding="large" style={{ padding: 1 }} />
      <ThemeProvider theme={day}>
        <Box testID="inner" backgroundColor="ink" />
        <Type />
      </ThemeProvider>
    </ThemeProvider>,
  );
  expect(getByTestId("outer")).toHaveStyle({ backgroundColor: "#EEEEEE", padding: 1 });
  expect(getByTestId("inner")).toHaveStyle({ backgroundColor: "#111111" });
  getByTestId("light");
});

test("a text's own values win over its variant's, and a weight picks its font", async () => {
  await setWidth(390);
  const { getByTestId } = await render(<Words testID="words" lineHeight={30} fontWeight="700" />);
  const style = { fontFamily: "Sans-Bold", fontSize: 17, lineHeight: 30, color: "#111111" };
  expect(getByTestId("words")).toHaveStyle(style);
});

test("equal props share one style", async () => {
  const { getByTestId } = await render(
    <>
      <Box testID="first" margin="small" shadowOffset={{ width: 0, height: 2 }} />
      <Box testID="second" margin="small" shadowOffset={{ width: 0, height: 2 }} />
      <Box testID="third" margin="small" shadowOffset={{ width: 0, height: 4 }} />
    </>,
  );
  expect(getByTestId("first").props.style).toBe(getByTestId("second").props.style);
  expect(getByTestId("third")).toHaveStyle({ shadowOffset: { width: 0, height: 4 } });
});
