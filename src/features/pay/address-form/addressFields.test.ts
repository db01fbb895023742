import {
  addressFormEligibility,
  clearErrors,
  excludedFields,
  fieldAfter,
  missingFields,
  toSend,
} from "./addressFields";
import type { CountryAddressFieldsFragment } from "./countries.generated";

const country = (code: string, edit: string, zones: string[] = []) =>
  ({
    code,
    formatting: { edit },
    zones: zones.map((zone) => ({ code: zone, name: zone })),
  }) as unknown as CountryAddressFieldsFragment;

const address = {
  firstName: "A",
  lastName: "B",
  address1: "1 Road",
  country: "HK",
  city: "X",
  zoneCode: "KL",
};

test.each([
  ["has neither city nor postal code", country("HK", "{province}", ["KL"]), ["postalCode", "city"]],
  ["has no zones", country("HK", "{province}{zip}{city}"), ["zoneCode"]],
  ["has all", country("HK", "{province}{zip}{city}", ["KL"]), []],
])("a country that %s", (_case, fields, expected) => {
  const excluded = excludedFields(fields, "HK");
  expect([...(excluded ?? [])]).toEqual(expected);
  const isComplete = expected.includes("postalCode");
  expect(missingFields(address, excluded)).toEqual(isComplete ? [] : ["postalCode"]);
  expect(addressFormEligibility({ ...address, firstName: "" }, excluded)).toBe(isComplete ? "short" : "full");
  expect(Object.keys(toSend(address, excluded)).filter((field) => expected.includes(field))).toEqual([]);
});

test("while another country's fields are there, nothing is known", () => {
  expect(excludedFields(country("US", ""), "HK")).toBeUndefined();
});

test.each([
  [{ country: "US" }, "initial"],
  [{ country: "US", address1: "1 Road" }, "full"],
  [{ country: "US", address1: "1 Road", city: "X", postalCode: "1" }, "full"],
  [{ country: "US", address1: "1 Road", city: "X", postalCode: "1", zoneCode: "OR" }, "short"],
])("%j leads to the form %s", (known, expected) => {
  expect(addressFormEligibility(known, new Set())).toBe(expected);
});

test.each([
  ["country", []],
  ["zoneCode", ["city"]],
  ["city", ["zoneCode", "postalCode"]],
] as const)("a new %s leaves the errors %j", (changed, left) => {
  const errors = clearErrors({ city: "a", zoneCode: "b", postalCode: "c" }, changed);
  expect(Object.entries(errors).flatMap(([field, error]) => (error ? field : []))).toEqual(left);
});

test.each([
  ["ios", ["country", undefined, "zoneCode", "postalCode"]],
  ["android", [undefined, undefined, undefined, undefined]],
  ["web", [undefined, undefined, undefined, undefined]],
])("the field after each on %s", (platform, expected) => {
  const fields = ["lastName", "country", "address1", "city", "zoneCode", "postalCode"] as const;
  const done = ["lastName", "country", "city", "zoneCode"] as const;
  expect(done.map((field) => fieldAfter(field, fields, platform))).toEqual(expected);
});
