/*
 * Offers two ways to begin a photo search, and a button that leads to earlier searches. Both
 * actions come from usePhotoSearch and go to the menu as options, so the screen itself holds no
 * state.
 */
import { Text, Touchable, useSafeAreaInsets } from "@app/minis-sdk";
import { ScrollView, StyleSheet, View } from "react-native";
import { ExpandableMenu } from "./ExpandableMenu";
import { looks } from "./look";
import { useAppNavigation } from "./useAppNavigation";
import { usePhotoSearch } from "./usePhotoSearch";
import { Viewfinder } from "./Viewfinder";

export function HomeScreen() {
  const navigation = useAppNavigation();
  // The menu that gets these stands last in the page and directly in it: it grows upwards over the
  // scrolling part, and its backdrop, which fills its parent, covers the whole page.
  const { takePhoto, choosePhoto } = usePhotoSearch();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[looks.page, { paddingTop: Math.max(top, 12), paddingBottom: Math.max(bottom, 24) }]}>
      <Touchable
        accessibilityRole="button"
        hitSlop={8}
        onPress={() => navigation.navigate("PreviousSearchesScreen")}
        style={styles.previous}
      >
        <Text variant="bodySmallBold" style={looks.white}>
          Previous searches
        </Text>
      </Touchable>
      <ScrollView contentContainerStyle={styles.middle}>
        <Viewfinder />
        <Text accessibilityRole="header" variant="headerBold" textAlign="center" style={looks.white}>
          See it, find it
        </Text>
        <Text variant="bodySmall" textAlign="center" style={looks.soft}>
          Take a photo of something you like, and get products that look like it.
        </Text>
      </ScrollView>
      <ExpandableMenu
        title="Search with a photo"
        options={[
          {
            icon: "camera",
            title: "Take a photo",
            subtitle: "Of what is in front of you",
            onPress: takePhoto,
          },
          { icon: "photo", title: "Choose a photo", subtitle: "From your library", onPress: choosePhoto },
        ]}
      />
    </View>
  );
}

/**
 * With flexGrow the middle part fills the free height and centres its contents; when they are
 * taller than that, they scroll.
 */
const styles = StyleSheet.create({
  previous: {
    alignSelf: "flex-start",
    marginLeft: 16,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 100,
    backgroundColor: "rgba(255, 255, 255, 0.12)",
  },
  middle: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    paddingHorizontal: 32,
    paddingVertical: 16,
  },
});
