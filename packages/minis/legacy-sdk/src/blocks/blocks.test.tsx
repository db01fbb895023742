import { screen } from "@testing-library/react-native";
import { StyleSheet, Text } from "react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import type { ExtensionTarget } from "../targets";
import { ExtensionProviders } from "./index";

test.each<[ExtensionTarget | undefined, number | undefined, string[]]>([
  ["tovo.store.block.render", 16, ["reportEvent"]],
  ["tovo.order-management.visit-reze.render-after", 8, ["reportEvent"]],
  ["tovo.order-confirmation-page.order-details.render-after", undefined, ["reportEvent"]],
  [undefined, undefined, []],
])("a block in %s begins %s points below, and is reported once", async (target, space, reported) => {
  const block = (text: string) => (
    <ExtensionProviders>
      <Text>{text}</Text>
    </ExtensionProviders>
  );
  const { calls, rerender } = await renderLegacyMini(block("Sale"), {
    extensionContext: target && { extensionTarget: target },
  });
  await rerender(block("Sold out"));
  expect(calls.map(({ action }) => action)).toEqual(reported);
  const frame = screen.getByText("Sold out").parent;
  expect(StyleSheet.flatten(frame?.props.style)?.marginTop).toBe(space);
});
