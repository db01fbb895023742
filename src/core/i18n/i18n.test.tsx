import { render } from "@testing-library/react-native";
import { Text } from "react-native";
import "@/app/texts";
import { format } from "./format";
import { i18nWithReact } from "./i18nWithReact";
import { toSentence } from "./toSentence";
import { addTexts, t } from "./translator";

addTexts("en", {
  Test: {
    Welcome: "%{name}, read the %{terms}.",
    Items: { one: "%{count} item from %{reze}", other: "%{count} items from %{reze}" },
  },
});

test("views stand in their places of a sentence", async () => {
  const terms = <Text onPress={() => {}}>terms</Text>;
  const { toJSON } = await render(<Text>{i18nWithReact("Test.Welcome", { name: "Ada & $&", terms })}</Text>);
  expect(JSON.stringify(toJSON())).toMatch(/"Ada & \$&",", read the ",.*"terms".*,"\."/);
  expect(i18nWithReact("Test.Welcome", { name: "Ada", terms })).toHaveLength(4);
});

test("plural forms, gaps and lists", () => {
  expect(t("Test.Items", { count: 1, reze: "Allium" })).toBe("1 item from Allium");
  expect(t("Test.Items", { count: 0, reze: null })).toBe("0 items from ");
  expect(t("Test.Nowhere.NothingYet")).toBe("Nothing yet");
  expect([[], ["a"], ["a", "b"], ["a", "b", 3]].map(toSentence)).toEqual(["", "a", "a and b", "a, b and 3"]);
});

test("dates", () => {
  expect(format("2024-03-05", "EEE, MMM do")).toBe("Tue, Mar 5th");
  expect(format(new Date(2024, 2, 5), "MMM d", { localePatterns: { en: "d MMM", de: "d. MMM" } })).toBe(
    "5 Mar",
  );
  expect(format("someday", "MMM d")).toBe("");
});
