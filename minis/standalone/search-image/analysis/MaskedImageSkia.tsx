import { checkTrustedDomain } from "@app/minis-sdk";
import { useId } from "react";
import { StyleSheet, View } from "react-native";
import { Image, Mask, Svg } from "react-native-svg";
import { dataUrlOf } from "./model";

interface Props {
  imageUri: string;
  /** The photo shows where it is light. Without one all of it does. */
  maskUri?: string;
  /** `imageUri` is the photo itself, in Base64. */
  isBase64?: boolean;
}

const square = { width: "100%", height: "100%", preserveAspectRatio: "xMidYMid slice" } as const;

/** The object of a photo, cut out. It is as large as its parent, which is a square. */
export function MaskedImageSkia({ imageUri, maskUri, isBase64 = false }: Props) {
  const mask = `mask${useId().replace(/\W/g, "")}`;
  const photo = isBase64 ? dataUrlOf(imageUri) : imageUri;
  if (!checkTrustedDomain(photo)) return null;
  return (
    <View style={styles.frame}>
      <Svg width="100%" height="100%">
        {maskUri && (
          <Mask id={mask}>
            <Image {...square} href={maskUri} />
          </Mask>
        )}
        <Image {...square} href={photo} mask={maskUri ? `url(#${mask})` : undefined} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: "100%", height: "100%", borderRadius: 20, overflow: "hidden" },
});
