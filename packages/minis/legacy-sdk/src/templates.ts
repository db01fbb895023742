// Whole screens for minis whose posts and films show products, and what these screens are made of.
export * from "./templates/fixtures";
export * from "./templates/posts/index";
export * from "./templates/TryAgain";
export * from "./templates/videos/index";
