import type { Photo } from "@app/minis-sdk";
import { useState } from "react";
import { Analysis } from "./Analysis";
import { PhotoChoice } from "./PhotoChoice";

export function PhotoScreen() {
  const [photo, setPhoto] = useState<Photo>();
  if (!photo) return <PhotoChoice onChoose={setPhoto} />;
  return <Analysis photo={photo} onCancel={() => setPhoto(undefined)} />;
}
