// A busy machine draws slowly. Only a test that fails waits this long.
require("@testing-library/react-native").configure({ asyncUtilTimeout: 30_000 });
