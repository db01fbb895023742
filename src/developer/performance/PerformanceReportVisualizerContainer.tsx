import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useLayoutEffect, useState } from "react";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { type Measure, observeMeasures } from "@/platform/performance/timeline";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { calcScore, SCORE_COLORS } from "./apdex";

interface Props {
  position?: "left" | "right";
}

/** Shows on a screen how long it took until the user could use it. */
export function PerformanceReportVisualizerContainer({ position = "right" }: Props) {
  const { isEnabled } = useDynamicBottomTabBar();
  const measure = useScreenMeasure();
  return (
    <Box
      backgroundColor="bg-fill-fixed-light"
      borderRadius="radius-10"
      pointerEvents="none"
      position="absolute"
      bottom={isEnabled ? 160 : 100}
      {...{ [position]: 0 }}
    >
      <HStack padding="space-8" alignItems="center">
        <Label text="Apdex " />
        {measure ? <Duration {...measure} /> : <TovoSpinner sizeInPixels={15} />}
      </HStack>
    </Box>
  );
}

const Label = ({ text }: { text: string }) => (
  <Text variant="bodyTitleSmall" color="text-fixed-dark">
    {text}
  </Text>
);

const Duration = ({ duration }: Measure) => (
  <>
    <Label text="TTI" />
    <Box
      width={15}
      height={15}
      borderRadius="radius-max"
      marginHorizontal="space-4"
      style={{ backgroundColor: SCORE_COLORS[calcScore(duration)] }}
    />
    <Label text={`${duration.toFixed(2)} ms`} />
  </>
);

/** The first measure of the screen since the view was mounted. */
function useScreenMeasure() {
  const route = useContext(NavigationRouteContext);
  const [found, setFound] = useState<{ routeKey?: string; measure: Measure }>();
  const routeKey = route?.key;
  const screen = route?.name;

  // A layout effect is in time for screens that can be used at once.
  useLayoutEffect(() => {
    const stop = observeMeasures((measures) => {
      const measure = measures.findLast(({ detail }) => detail.screen === screen);
      if (!measure) return;
      setFound({ routeKey, measure });
      stop();
    });
    return stop;
  }, [routeKey, screen]);

  return found?.routeKey === routeKey ? found?.measure : undefined;
}
