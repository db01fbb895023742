import type { MiniMoney } from "@app/minis-platform";
import { Text, type TextProps } from "../views/Text";
import { formatMoney } from "./money";

interface Props extends Omit<TextProps, "children"> {
  price: MiniMoney | null | undefined;
}

/** @noUseSignals */
export const FormatMoney = ({ price, ...text }: Props) => (
  <Text {...text}>{formatMoney(price?.amount, price?.currencyCode)}</Text>
);
