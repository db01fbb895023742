import type { Photo } from "@app/minis-legacy-sdk";
import type { Avatar } from "../avatars";
import { useAppNavigation } from "../useAppNavigation";

// The loading screen does the work, so that leaving it ends a try-on.

export function useGenerateViaImageCropPicker() {
  const navigation = useAppNavigation();
  return (photo: Photo) => navigation.navigate("Loading", { faceImageUrl: photo.path, face: { photo } });
}

export function useGenerateViaAvatar() {
  const navigation = useAppNavigation();
  return (avatar: Avatar) =>
    navigation.navigate("Loading", { faceImageUrl: avatar.thumbUrl, face: { avatar } });
}
