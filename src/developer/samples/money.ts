import type { MoneyV2 } from "@app/schema";
import { faker } from "./generator";
import type { Sample } from "./Sample";

interface MoneyOptions {
  /** Default: a random one from `minPrice` to `maxPrice`. */
  amount?: string | null;
  minPrice?: number;
  maxPrice?: number;
  currencyCode?: string;
}

export const createMoneyV2 = ({
  amount,
  minPrice = 10,
  maxPrice = 1000,
  currencyCode = "CAD",
}: MoneyOptions = {}) => ({
  amount: amount ?? faker.finance.amount({ min: minPrice, max: maxPrice }),
  currencyCode,
});

export const createServerMoneyV2 = ({ amount }: Pick<MoneyOptions, "amount"> = {}) =>
  ({ __typename: "MoneyV2", ...createMoneyV2({ amount }) }) satisfies Sample<MoneyV2>;

export const createMoneyV2Response = ({ money = createMoneyV2() }: { money?: Sample<MoneyV2> } = {}) =>
  ({ ...money, __typename: "MoneyV2" }) satisfies Sample<MoneyV2>;
