/*
 * Plays the grid's films in a pager with a back button over it. The grid sets the active index
 * before it opens this screen, and the pager begins there. Swipes write the index back to the same
 * context, and coming near the end fetches more films into the list that the grid shows too.
 */
import { Box, IconButton, SafeAreaView } from "@app/minis-legacy-sdk";
import { StatusBar, StyleSheet } from "react-native";
import { useNimbrelNavigation } from "../routes";
import { useVideoGridContext } from "../videos/VideoGridProvider";
import { VideoList } from "./VideoList";

/** The grid's films, from the one that was pressed. */
export function CustomVideoFeedScreen() {
  const navigation = useNimbrelNavigation();
  const { videos, activeIndex, setActiveIndex, fetchMore } = useVideoGridContext();
  return (
    <Box flex={1}>
      <StatusBar barStyle="light-content" />
      <VideoList
        videos={videos}
        activeIndex={activeIndex}
        setActiveIndex={setActiveIndex}
        handleHasReachedEnd={fetchMore}
        endReachedThreshold={2}
      />
      <SafeAreaView pointerEvents="box-none" style={styles.corner}>
        <Box margin="xs">
          <IconButton name="back" variant="overlay" accessibilityLabel="Back" onPress={navigation.goBack} />
        </Box>
      </SafeAreaView>
    </Box>
  );
}

const styles = StyleSheet.create({ corner: { position: "absolute", top: 0, left: 0 } });
