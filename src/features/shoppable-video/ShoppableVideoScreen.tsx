import { useState } from "react";
import { FlatList } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { RezeVideo } from "@/features/feed/serverTypes";
import { feedbackItemOf } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { Box } from "@/shared/components/box/Box";
import { FloatableIconButton } from "@/shared/components/header/FloatableIconButton";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { ShoppableVideoCard, type ShoppableVideoCardProps, videoIdOf } from "./ShoppableVideoCard";

type PlayableVideo = ShoppableVideoCardProps["video"];

interface Props {
  route: { params?: { videos?: readonly RezeVideo[]; discoveryMethod?: string } };
}

interface Place {
  current: number;
  /** By the page, the video from which the user last came to it. */
  previousVideoIds: { readonly [index: number]: string | undefined };
}

const viewability = { itemVisiblePercentThreshold: 60 };

/** Stores' videos, one a page. The one in view plays. */
export function ShoppableVideoScreen({ route }: Props) {
  const { videos = [], discoveryMethod } = route.params ?? {};
  const playable = videos.filter((video): video is PlayableVideo => !!video.videoUrl);
  const [height, setHeight] = useState(0);
  const [{ current, previousVideoIds }, setPlace] = useState<Place>({ current: 0, previousVideoIds: {} });
  const [muted, setMuted] = useState(true);

  const { send } = useActions(() => ({
    scrolled({ viewableItems }: { viewableItems: readonly { index?: number | null }[] }) {
      const index = viewableItems[0]?.index;
      if (typeof index !== "number" || index === current) return;
      const left = playable[current];
      setPlace({
        current: index,
        previousVideoIds: { ...previousVideoIds, [index]: left && videoIdOf(left) },
      });
    },
  }));

  return (
    <PerformanceMeasureView>
      <Box
        flex={1}
        backgroundColor="bg-fill-fixed-dark"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <FocusAwareStatusBar barStyle="light-content" />
        {height > 0 && (
          <FlatList
            data={playable}
            keyExtractor={(video, index) => `${index} ${videoIdOf(video)}`}
            renderItem={({ item, index }) => (
              <ShoppableVideoCard
                video={item}
                isActive={index === current}
                muted={muted}
                height={height}
                discoveryMethod={discoveryMethod}
                previousVideoId={previousVideoIds[index]}
                index={index}
                count={playable.length}
              />
            )}
            getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
            pagingEnabled
            showsVerticalScrollIndicator={false}
            // The next one loads while this one plays.
            initialNumToRender={1}
            windowSize={3}
            viewabilityConfig={viewability}
            onViewableItemsChanged={send.scrolled}
          />
        )}
        <VideoControls
          reze={playable[current]?.reze}
          muted={muted}
          toggleMute={() => setMuted((isMuted) => !isMuted)}
        />
      </Box>
    </PerformanceMeasureView>
  );
}

interface ControlsProps {
  reze: RezeVideo["reze"] | undefined;
  muted: boolean;
  toggleMute: () => void;
}

function VideoControls({ reze, muted, toggleMute }: ControlsProps) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const { showSheet } = useFeedbackSheet();

  const openMenu = () => {
    if (!reze) return;
    showSheet({
      initialRoute: "SectionOverflowMenu",
      data: {
        reze: { ...reze, featuredIn: [] },
        item: feedbackItemOf(reze),
      },
    });
  };

  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      flexDirection="row"
      justifyContent="space-between"
      padding="space-16"
      pointerEvents="box-none"
      style={{ top }}
    >
      <FloatableIconButton
        icon="cross-bold"
        size="m"
        accessibilityLabel={t("Modals.CloseButtonA11yLabel")}
        onPress={() => goBack?.()}
      />
      <Box flexDirection="row" gap="space-8">
        <FloatableIconButton
          icon={muted ? "volume-off" : "volume-full"}
          size="m"
          accessibilityLabel={t(muted ? "ShoppableVideo.Unmute" : "ShoppableVideo.Mute")}
          onPress={toggleMute}
        />
        {reze && (
          <FloatableIconButton
            icon="overflow"
            size="m"
            accessibilityLabel={t("ShoppableVideo.Menu", { name: reze.name })}
            onPress={openMenu}
          />
        )}
      </Box>
    </Box>
  );
}
