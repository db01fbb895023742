import { File, Paths } from "expo-file-system";
import { printToFileAsync } from "expo-print";
import { shareAsync } from "expo-sharing";
import type { RefObject } from "react";
import type { HostInstance } from "react-native";
import { captureRef } from "react-native-view-shot";

/** Lets the user keep or send what a view shows, as a document of that name. Closing the share sheet is no failure. */
export async function shareViewAsDocument(view: RefObject<HostInstance | null>, name: string): Promise<void> {
  // As text: iOS prints no picture that is a file.
  const picture = await captureRef(view, { format: "png", result: "base64", useRenderInContext: true });
  const printed = await printToFileAsync({ html: pageWith(`data:image/png;base64,${picture}`) });
  if (!printed?.uri) throw new Error("PDF file path does not exist");
  const document = new File(Paths.cache, `${name}.pdf`);
  // Of an earlier time.
  if (document.exists) document.delete();
  await new File(printed.uri).move(document);
  await shareAsync(document.uri, { mimeType: "application/pdf", UTI: "com.adobe.pdf" });
}

const pageWith = (picture: string) => `
  <div style="width: 100%; height: 100%">
    <div style="height: 1px"></div>
    <img src="${picture}" style="width: 45%; margin-left: 27.5%; margin-top: 2.5%" />
  </div>`;
