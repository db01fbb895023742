import type { Answers } from "../schema.mts";

const phoneNumberPrefixes: Record<string, number> = { AU: 61, CA: 1, DE: 49, FR: 33, GB: 44, HK: 852, US: 1 };

const answers: Answers = {
  Query: {
    country: (_, { countryCode: code }: { countryCode: string }) =>
      phoneNumberPrefixes[code] ? { code, phoneNumberPrefix: phoneNumberPrefixes[code] } : null,
  },
};
export default answers;
