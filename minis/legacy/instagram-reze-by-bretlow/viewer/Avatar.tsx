/*
 * Makes a circle of a square by rounding its corners by half the side, 20 for a `size` of 40; an
 * empty or missing `url` gives no source.
 */
import { ImageBox } from "@app/minis-legacy-sdk";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface Props {
  style?: StyleProp<ViewStyle>;
  size: number;
  url: string | null | undefined;
}

/** A round picture. */
export const Avatar = ({ style, size, url }: Props) => (
  <View style={style}>
    <ImageBox
      source={url ? { uri: url } : null}
      placeholderSpinner={false}
      width={size}
      height={size}
      style={{ borderRadius: size / 2 }}
    />
  </View>
);
