export default {
  ShareOnScreenshotCard: { Share: "Share", ShareA11y: "Share a link to it" },
};
