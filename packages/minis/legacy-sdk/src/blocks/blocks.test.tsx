import { screen } from "@testing-library/react-native";
import { StyleSheet, Text } from "react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { TovoActionsProvider } from "../bridge";
import type { ExtensionTarget } from "../targets";
import { ExtensionProviders } from "./index";

const impression = { type: "impression" };

test.each<[ExtensionTarget | undefined, number | undefined, object[]]>([
  ["tovo.store.block.render", 16, [impression]],
  ["tovo.order-management.visit-reze.render-after", 8, [impression]],
  ["tovo.order-confirmation-page.order-details.render-after", undefined, [impression]],
  [undefined, undefined, []],
])("a block in %s begins %s points below, and is reported once", async (target, space, reported) => {
  const reports: unknown[] = [];
  const actions = () => ({ reportEvent: async (event: object) => reports.push(event) }) as never;
  const block = (text: string) => (
    <TovoActionsProvider value={actions()}>
      <ExtensionProviders>
        <Text>{text}</Text>
      </ExtensionProviders>
    </TovoActionsProvider>
  );
  const { rerender } = await renderLegacyMini(block("Sale"), {
    extensionContext: target && { extensionTarget: target },
  });
  await rerender(block("Sold out"));
  expect(reports).toEqual(reported);
  const frame = screen.getByText("Sold out").parent;
  expect(StyleSheet.flatten(frame?.props.style)?.marginTop).toBe(space);
});
