import { Image } from "expo-image";

/** Loads a picture that is shown later. Answers whether it is there, so that it shows at once. */
export const prefetchImage = (url: string): Promise<boolean> => Image.prefetch(url);
