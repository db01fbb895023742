import {
  type CameraOptions,
  type Photo,
  useAsyncStorage,
  useErrorToast,
  useFalAi,
  useImagePicker,
  useMountedRef,
  useReportInteraction,
} from "@app/minis-sdk";
import { useRef } from "react";
import { useAppNavigation } from "../useAppNavigation";
import { cutOutKey } from "./cutOut";
import { messageOf } from "./messages";
import { SKIN_ANALYSIS_PROMPT } from "./prompt";
import { readOutput } from "./readAnalysis";

/** In milliseconds. The service takes 45 questions a minute: with one a second, long jobs would be refused. */
const POLL_INTERVAL = 1400;

const photoOptions = { crop: "square", longestSide: 2048, withData: true } as const;

/** The way from the home screen's buttons to a result. */
export function useSkinAnalysis() {
  const reportInteraction = useReportInteraction();
  const { openCamera, openPicker } = useImagePicker();
  const { analyze } = useAnalyzer();
  const isPicking = useRef(false);

  async function pick(open: (options: CameraOptions) => Promise<Photo>, failure: string) {
    // The picker gives a second press the first one's photo, which needs no second analysis.
    if (isPicking.current) return;
    isPicking.current = true;
    try {
      const { path, data } = await open(photoOptions);
      if (path && data) void analyze(data, path);
    } catch (error) {
      // Also who changes their mind.
      console.log(failure, error);
    } finally {
      isPicking.current = false;
    }
  }

  return {
    handleTakePhoto() {
      reportInteraction({ interactionType: "home_take_photo_tapped", interactionValue: "camera" });
      return pick((options) => openCamera({ ...options, camera: "front" }), "Error taking photo:");
    },
    handleChoosePhoto() {
      reportInteraction({ interactionType: "home_choose_photo_tapped", interactionValue: "gallery" });
      return pick(openPicker, "Error selecting photo:");
    },
  };
}

function useAnalyzer() {
  const navigation = useAppNavigation();
  const { showErrorToast } = useErrorToast();
  const { setItem } = useAsyncStorage();
  const fal = useFalAi();
  const isOpen = useMountedRef();
  /** The loading page of the newest photo. */
  const newest = useRef<string>(undefined);

  const routeInFront = () => {
    const { routes, index } = navigation.getState();
    return routes[index]?.key;
  };

  async function removeBackground(imageUrl: string, imageUri: string, onQueueUpdate: () => void) {
    const input = {
      image_url: imageUrl,
      model: "Portrait",
      output_format: "webp",
      operating_resolution: "1024x1024",
    };
    try {
      const { data } = await fal.subscribe<{ image?: { url?: string } } | null>("fal-ai/birefnet/v2", {
        input,
        mode: "polling",
        pollInterval: POLL_INTERVAL,
        onQueueUpdate,
      });
      if (data?.image?.url) await setItem({ key: cutOutKey(imageUri), value: data.image.url });
    } catch {
      // The photo is as good with its background.
    }
  }

  async function readSkin(imageUrl: string, onQueueUpdate: () => void) {
    const input = {
      model: "google/gemini-2.0-flash-001",
      system_prompt: SKIN_ANALYSIS_PROMPT,
      prompt: "Analyze the image and provide your insights.",
      image_url: imageUrl,
    };
    const { data } = await fal.subscribe<{ output?: unknown } | null>("fal-ai/any-llm/vision", {
      input,
      mode: "polling",
      pollInterval: POLL_INTERVAL,
      onQueueUpdate,
    });
    return readOutput(data?.output);
  }

  /** `data` is the photo at `imageUri` in Base64. */
  async function analyze(data: string, imageUri: string) {
    navigation.navigate("Analysis.Loading", { analysisType: "skin", imageUri });
    const loading = routeInFront();
    // Who has gone elsewhere, or has begun anew, keeps the page that they are on.
    const isAwaited = () => isOpen.current && routeInFront() === loading;
    const imageUrl = `data:image/jpeg;base64,${data}`;
    newest.current = loading;
    // An earlier photo's questions would count against the same limit.
    const stopWhenOutdated = () => {
      if (newest.current !== loading) throw new Error("Another photo has taken its place");
    };
    void removeBackground(imageUrl, imageUri, stopWhenOutdated);
    try {
      const result = await readSkin(imageUrl, stopWhenOutdated);
      if (isAwaited()) navigation.replace("Analysis.Result", { result, imageUri });
    } catch (error) {
      if (!isAwaited()) return;
      navigation.goBack();
      void showErrorToast({ message: messageOf(error) });
    }
  }
  return { analyze };
}
