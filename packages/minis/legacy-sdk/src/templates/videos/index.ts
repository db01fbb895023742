export { mayPlaySound } from "@/platform/autoplay";
export { useIsPlaying } from "../../hooks/useIsPlaying";
export { CrossMerchantShoppableVideo, type ShoppableVideo } from "./CrossMerchantShoppableVideo";
export * from "./CrossMerchantShoppableVideos";
export * from "./ShoppableVideoHeader";
export * from "./ShoppableVideos";
export * from "./VideoPage";
export * from "./VideoPager";
export * from "./VideoProgressIndicator";
