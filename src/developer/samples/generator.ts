import { faker } from "@faker-js/faker/locale/en";
import { CDN_ORIGIN } from "@/core/endpoints";

// Tests and pictures of samples repeat.
faker.seed(1);
faker.setDefaultRefDate("2026-01-01T00:00:00.000Z");

/** What samples are made up with, the same from one start to the next. Import it from here only. */
export { faker };

export const randomInteger = () => String(faker.number.int());
export const randomWords = (count?: number) => faker.word.words(count);

/** One of the pictures that the picture server makes up itself, so that samples ask no one else. */
export const randomPicture = () => `${CDN_ORIGIN}/cdn/category-${faker.number.int({ min: 1, max: 16 })}`;
