export { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
export * from "./ProductTrackingPixel";
export * from "./TrackingPixel";
export * from "./TrackingProvider";
