import { Box, SafeAreaView, useReze } from "@app/minis-legacy-sdk";
import { useEffect } from "react";
import { StatusBar } from "react-native";
import { FullSizeSpinner } from "../feed/FullSizeSpinner";
import { useNimbrelNavigation } from "../routes";
import { GRID_TITLES } from "../videos/gridModes";
import { useVideoGridContext } from "../videos/VideoGridProvider";
import { GridHeader } from "./GridHeader";
import { RezeProfileInfo } from "./RezeProfileInfo";
import { VideoGrid } from "./VideoGrid";

/** The films of one store, or those that many people watch. */
export function VideoGridScreen() {
  const navigation = useNimbrelNavigation();
  const { mode, meta, clearState } = useVideoGridContext();
  const { reze, loading } = useReze(meta.rezeGID);
  // However the shopper leaves it, but not before their eyes.
  useEffect(() => clearState, [clearState]);

  const onBackPress = navigation.goBack;
  const isWaiting = loading && !reze;
  return (
    <SafeAreaView style={{ flex: 1 }}>
      <StatusBar barStyle="dark-content" />
      {isWaiting ? (
        <Box flex={1}>
          <GridHeader onBackPress={onBackPress} />
          <FullSizeSpinner />
        </Box>
      ) : (
        <VideoGrid
          key={meta.rezeGID ?? mode}
          ListHeaderComponent={
            reze ? (
              <RezeProfileInfo {...reze} rezeId={reze.id} onBackPress={onBackPress} />
            ) : (
              <GridHeader
                title={mode === "STORE_PROFILE" ? undefined : GRID_TITLES[mode]}
                onBackPress={onBackPress}
              />
            )
          }
        />
      )}
    </SafeAreaView>
  );
}
