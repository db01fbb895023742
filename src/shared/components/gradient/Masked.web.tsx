import { View } from "react-native";
import type { MaskedProps } from "./Masked";

/** No browser masks one element with another: the mask shows in its own colour. */
export const Masked = ({ maskElement, children: _hidden, ...props }: MaskedProps) => (
  <View {...props}>{maskElement}</View>
);
