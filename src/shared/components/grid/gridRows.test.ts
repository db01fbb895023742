import { generateGridRowData, generateHeroGridRowData } from "./gridRows";

const items = (ids: string) => [...ids].map((id) => ({ id }));
const idsOf = (rows: { id: string }[]) => rows.map(({ id }) => id);

test.each([
  ["a short last row", generateGridRowData({ data: items("abcde") }), ["0_a_b", "1_c_d", "2_e"]],
  ["a row filled up", generateGridRowData({ data: items("abc"), pad: true }), ["0_a_b", "1_c_1"]],
  ["items without ids", generateGridRowData({ data: ["x", "y", "z"], itemsPerRow: 3 }), ["0_0_1_2"]],
  ["a first item alone", generateHeroGridRowData({ data: items("abcde") }), ["0_a", "0_b_c", "1_d_e"]],
  ["an even number", generateHeroGridRowData({ data: items("abcd") }), ["0_a_b", "1_c_d"]],
  ["nothing", generateHeroGridRowData({ data: [] }), []],
])("rows of %s", (_case, rows, expected) => expect(idsOf(rows)).toEqual(expected));
