/** On phones a page takes no press while it comes in. */
export const ignoreSecondTap = () => undefined;
