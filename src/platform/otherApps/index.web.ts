/** A browser cannot tell which apps there are. */
export const hasAppFor = async (_scheme: string) => false;

export async function openInOtherApp(url: string) {
  window.open(url, "_blank", "noopener");
}
