const atom = String.raw`[^\s<>()[\]\\.,;:@"]+`;
const address = new RegExp(
  String.raw`^(${atom}(\.${atom})*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$`,
);

/** Whether this looks like an email address. Only a mail to it can tell whether it is one. */
export const emailValid = (value: unknown) => address.test(String(value).toLowerCase());
