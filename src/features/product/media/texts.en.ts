export default {
  Common: { MissingImageDescription: "Picture of the product" },
  Products: {
    CarouselItem: { AccessibilityHint: "Opens the picture in full size" },
    MediaCarousel: {
      Next: "Next picture or video",
      Position: "%{current} of %{total}",
      Previous: "Previous picture or video",
    },
    VideoPlayer: {
      AccessibilityLabel: "Video of the product",
      Play: "Play the video",
      Pause: "Pause the video",
    },
  },
};
