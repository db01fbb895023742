import { mainColorOf } from "@app/minis-sdk";

export const FALLBACK_COLOR = "#121212";

/** A picture's main colour, or a dark one if it can't be read. */
export const colorOf = (imageUri: string) =>
  mainColorOf(imageUri).catch((error) => {
    console.log("Error extracting color:", error);
    return FALLBACK_COLOR;
  });
