// The complete run keeps the machine so busy that texts come late, and says how long to wait for them.
const asyncUtilTimeout = Number(process.env.PATIENCE ?? 5_000);
require("@testing-library/react-native").configure({ asyncUtilTimeout });
