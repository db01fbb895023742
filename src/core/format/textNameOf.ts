/** "SIZE_TOO_LARGE" of the server is "SizeTooLarge" among the texts. */
export const textNameOf = (value: string) =>
  value.toLowerCase().replace(/(?:^|_)(\w)/g, (_, letter: string) => letter.toUpperCase());
