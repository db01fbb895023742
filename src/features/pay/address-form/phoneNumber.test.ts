import { toSend } from "./addressFields";
import { phoneCountryOf, shownNumber, wholeNumber } from "./phoneNumber";

const countries = Object.entries({ CA: 1, US: 1, GB: 44, HK: 852 }).map(([code, phoneNumberPrefix]) => ({
  code,
  phoneNumberPrefix,
}));

test.each([
  ["typed", "613 555", "+1613 555", "US", "613 555"],
  ["filled in by the phone", "+1 613 555 0142", "+1 613 555 0142", "US", "613 555 0142"],
  ["of another country", "+44 7700 900123", "+44 7700 900123", "GB", "7700 900123"],
  ["that has only begun", "+4", "+4", "US", "+4"],
  ["that was cleared", "", "", "US", ""],
])("a number %s", (_case, text, whole, country, shown) => {
  const number = wholeNumber(text, 1);
  expect(number).toBe(whole);
  expect(phoneCountryOf({ number, preferred: [undefined, "US"], countries })).toBe(country);
  const prefix = countries.find(({ code }) => code === country)?.phoneNumberPrefix;
  expect(shownNumber(number, prefix)).toBe(shown);
});

test("a prefix without a number isn't sent", () => {
  expect(toSend({ country: "US", phone: "+852" })).toEqual({ country: "US" });
});
