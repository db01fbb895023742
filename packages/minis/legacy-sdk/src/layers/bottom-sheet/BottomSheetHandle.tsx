import { Box, Touchable } from "@app/minis-sdk";

export const HANDLE_HEIGHT = 38;

/** The grip of a sheet. Fills its parent. */
export const BottomSheetHandle = ({ toggleBottomSheet }: { toggleBottomSheet: () => void }) => (
  <Touchable style={{ flex: 1 }} onPress={toggleBottomSheet}>
    <Box
      width={60}
      height={6}
      marginTop="xs"
      alignSelf="center"
      borderRadius="xs"
      backgroundColor="borders-regular"
    />
  </Touchable>
);

/** The upper end of a sheet without a title. */
export const BottomSheetHandleBar = (props: { toggleBottomSheet: () => void }) => (
  <Box
    width="100%"
    height={HANDLE_HEIGHT}
    elevation={10}
    shadowColor="shadows-soft"
    shadowOpacity={0.2}
    shadowRadius={8}
    shadowOffset={{ width: 0, height: 0 }}
    backgroundColor="backgrounds-regular"
    style={{ borderTopLeftRadius: HANDLE_HEIGHT / 2, borderTopRightRadius: HANDLE_HEIGHT / 2 }}
  >
    <BottomSheetHandle {...props} />
  </Box>
);
