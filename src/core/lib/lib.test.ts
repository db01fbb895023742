import { renderHook } from "@testing-library/react-native";
import { crashReporter } from "@/platform/crashReporter";
import { emailValid } from "./emailValid";
import { decodeVariantId, extractIdFromGID } from "./globalIds";
import { safeParseInt, safeParseIntOrUndefined } from "./integers";
import { useDeleteNode } from "./useDeleteNode";
import { formatUserErrors, hasUserErrors } from "./userErrors";

test("integers", () => {
  const notify = jest.spyOn(crashReporter, "notify").mockImplementation();
  expect([" -12abc", "abc", "", null, 7.9].map(safeParseInt)).toEqual([-12, 0, 0, 0, 7]);
  expect(["", undefined, "5"].map(safeParseIntOrUndefined)).toEqual([undefined, undefined, 5]);
  expect(notify).not.toHaveBeenCalled();
  expect(safeParseInt("9007199254740993")).toBe(9007199254740992);
  expect(notify).toHaveBeenCalledTimes(1);
});

test.each([
  ["gid://corvane/ProductVariant/123?cart=1", 123],
  ["123", 123],
  ["gid://corvane/Reze/abc", 0],
])("the number of %s is %p", (id, number) => {
  expect(extractIdFromGID(id)).toBe(number);
});

test("variant ids in Base64, and as a number alone", () => {
  const gid = "gid://corvane/ProductVariant/5";
  expect([btoa(gid), gid, "5"].map(decodeVariantId)).toEqual([gid, gid, gid]);
});

test.each([
  ["Ada.Lovelace@shop.example.com", true],
  ['"two words"@example.com', true],
  ["ada@[127.0.0.1]", true],
  ["ada@example.c", false],
  ["ada..l@example.com", false],
  ["ada@example.com, bob@example.com", false],
  [undefined, false],
])("the email address %s is valid: %p", (address, isValid) => {
  expect(emailValid(address)).toBe(isValid);
});

test("user errors stand at their fields, and one without a field is not lost", () => {
  const errors = formatUserErrors([
    { field: ["input", "address1"], message: "old" },
    { field: ["input", "address1"], message: "Too long" },
    { field: null, message: "Try later" },
    { field: ["__proto__", "polluted"], message: "no" },
  ]);
  expect(errors).toEqual({ input: { address1: "Too long" }, base: "Try later" });
  expect(Object.hasOwn(Object.prototype, "polluted")).toBe(false);
  expect([formatUserErrors(null), { address1: "" }, errors].map(hasUserErrors)).toEqual([false, false, true]);
});

test("a deleted node goes at once, and comes back when the server refuses", async () => {
  let result = { lists: { nodes: [{ id: "1" }, { id: "2" }], total: 2 } };
  const refetch = jest.fn();
  const mutation = jest.fn().mockResolvedValueOnce({ userErrors: [] }).mockResolvedValueOnce(null);
  const { result: hook } = await renderHook(() =>
    useDeleteNode<typeof result>({
      updateQuery: (edit) => {
        result = edit(result);
      },
      refetch,
      connectionPath: "lists.nodes",
      mutation,
    }),
  );
  await hook.current("1");
  expect(result).toEqual({ lists: { nodes: [{ id: "2" }], total: 2 } });
  expect(refetch).not.toHaveBeenCalled();
  await hook.current("2");
  expect(refetch).toHaveBeenCalledTimes(1);
});
