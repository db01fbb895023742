import PlatformMaskedView from "@react-native-masked-view/masked-view";
import type { ComponentType, ReactElement } from "react";
import type { ViewProps } from "react-native";

export interface MaskedProps extends ViewProps {
  /** Only where this is opaque do the children show. */
  maskElement: ReactElement;
}

// Its own types need names that React Native no longer has.
export const Masked = PlatformMaskedView as unknown as ComponentType<MaskedProps>;
