import { clearErrors, excludedFields, missingFields, toSend } from "./addressFields";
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
  const excluded = excludedFields(address, fields);
  expect([...(excluded ?? [])]).toEqual(expected);
  expect(missingFields(address, excluded)).toEqual(expected.includes("postalCode") ? [] : ["postalCode"]);
  expect(Object.keys(toSend(address, excluded)).filter((field) => expected.includes(field))).toEqual([]);
});

test("while another country's fields are there, nothing is known", () => {
  expect(excludedFields(address, country("US", ""))).toBeUndefined();
});

test.each([
  ["country", []],
  ["zoneCode", ["city"]],
  ["city", ["zoneCode", "postalCode"]],
] as const)("a new %s leaves the errors %j", (changed, left) => {
  const errors = clearErrors({ city: "a", zoneCode: "b", postalCode: "c" }, changed);
  expect(Object.entries(errors).flatMap(([field, error]) => (error ? field : []))).toEqual(left);
});
