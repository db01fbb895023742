export default {
  Common: { MissingImageDescription: "Picture of the product" },
  Products: {
    CarouselItem: { AccessibilityHint: "Opens the picture in full size" },
    MediaCarousel: { Position: "%{current} of %{total}" },
    VideoPlayer: {
      AccessibilityLabel: "Video of the product",
      Play: "Play the video",
      Pause: "Pause the video",
    },
  },
};
