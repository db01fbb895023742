// Whole screens for minis whose posts and films show products, and what these screens are made of.

export * from "./basics/TryAgain";
export * from "./templates/fixtures";
export * from "./templates/posts/index";
export * from "./templates/videos/index";
