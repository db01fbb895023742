import { Image } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import type { Ref } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";

interface Props {
  ref: Ref<HostInstance>;
  image: string;
  color: string;
  /** Above the person, in points. */
  headroom: number;
}

/** The user in a colour. This is what others see of a result. */
export const ResultPicture = ({ ref, image, color, headroom }: Props) => (
  <View ref={ref} collapsable={false} style={[styles.picture, { backgroundColor: color }]}>
    <View style={[styles.person, { marginTop: headroom }]}>
      <Image source={{ uri: image }} style={StyleSheet.absoluteFill} />
      {/* A picture ends somewhere; a person doesn't. */}
      <LinearGradient colors={[`${color}00`, color, color]} locations={[0, 0.7, 1]} style={styles.end} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  picture: { flex: 1 },
  person: { flex: 1, marginBottom: "20%" },
  // A point lower than the picture, or a line of it would be left.
  end: { position: "absolute", left: 0, right: 0, bottom: -1, height: "36%" },
});
