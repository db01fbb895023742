import { Text } from "@app/minis-sdk";

// TODO(voxiban)
export const NoFavoritesScreen = () => <Text>NoFavorites</Text>;
