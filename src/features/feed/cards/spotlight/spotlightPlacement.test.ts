import { type SpotlightPlacement, spotlightPlacement } from "./spotlightPlacement";

const phone = {
  screen: { width: 390, height: 844 },
  insets: { top: 47, bottom: 34 },
  tabBarHeight: 83,
  actionsCount: 4,
};
const card = (pageX: number, pageY: number, width = 170, height = 300) => ({ pageX, pageY, width, height });

test.each<[string, ReturnType<typeof card>, Partial<SpotlightPlacement>]>([
  ["keeps its top left corner", card(20, 400), { x: 28, y: 415, scale: 1.1, pills: "corner" }],
  ["moves up from the tab bar", card(20, 600), { x: 28, y: 438 }],
  ["comes down from under the status bar", card(20, -80), { y: 62 }],
  ["stands at its own side's margin", card(200, 400), { x: 192, isOnLeftSide: false }],
  ["grows most when it is small", card(20, 400, 110, 110), { scale: 1.5, x: 47 }],
  ["has its pills below when it is wide", card(20, 100, 350, 350), { scale: 1, x: 20, pills: "bottom" }],
])("a lifted product %s", (_, layout, placement) => {
  expect(spotlightPlacement({ ...phone, layout, componentType: "PRODUCT" })).toMatchObject(placement);
});

test.each<[string, ReturnType<typeof card>, Partial<SpotlightPlacement>]>([
  ["at the margin stays there", card(20, 200), { x: 28, pills: "bottom" }],
  ["ends where its pills do", card(20, 200, 300), { pillsEndWithCard: true, pillsWidth: 342 }],
  ["too small for that starts where they do", card(20, 200, 70, 70), { pillsEndWithCard: false }],
  ["in the middle keeps its place", card(110, 200), { x: 110 }],
  ["beyond the edge comes back", card(300, 200), { x: 202 }],
  ["leaves room for its pills", card(20, 500), { y: 844 - (4 * 44 + 34) - 300 - 8 - 15 }],
])("a lifted store %s", (_, layout, placement) => {
  expect(spotlightPlacement({ ...phone, layout, componentType: "MERCHANT" })).toMatchObject(placement);
});
