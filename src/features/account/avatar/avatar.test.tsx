/*
 * Runs the avatar with its sheet, pickers and upload inside a rendered app, where just the
 * device's pickers, the permissions and the network's answers are made up. The tests follow a
 * photo from the choice in the sheet to the server's own picture, and check what is drawn, which
 * toast is asked for and what is left in storage. Answers given as functions are worked out at
 * each request, so a test can change what the server says halfway.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { useQuery } from "@/network/hooks/useQuery";
import { AccountsAvatarDocument } from "@/network/session/accountsAvatar.generated";
import { pickPhoto, takePhoto } from "@/platform/imagePicker";
import { checkPermission, requestPermission } from "@/platform/imagePicker/permissions";
import { keyValueStore } from "@/platform/keyValueStore";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { AccountAvatar } from "./AccountAvatar";

jest.mock("@/platform/imagePicker", () => ({
  // The upload needs something to send, and the made-up path leads to no file.
  filePart: async () => new Blob(["picture"]),
  pickPhoto: jest.fn(),
  takePhoto: jest.fn(),
}));
jest.mock("@/platform/imagePicker/permissions");

/**
 * This slot outlives a single test, so it is emptied before each one.
 */
const toast = sharedSlot("toastDescription", null);
const photo = { path: "file:///new.jpg", mime: "image/jpeg", size: 7, width: 700, height: 700 };
/**
 * The address also serves as the picture's id, so pictures with different addresses are different
 * objects in the cache.
 */
const avatarOf = (fileStatus: string, url: string) => ({
  currentUser: {
    __typename: "User",
    id: "1",
    email: "ada@mail.example",
    avatar: { __typename: "UserImage", id: url, fileStatus, image: { __typename: "Image", url } },
  },
});
const OLD = "https://cdn.example/old.jpg";
const SERVERS = "https://cdn.example/new.jpg";

/**
 * Set at each render of Page, so that a test can ask the server again from outside the component.
 */
let refetch: () => Promise<unknown>;
function Page() {
  const query = useQuery(AccountsAvatarDocument, {});
  refetch = query.refetch;
  return query.data ? <AccountAvatar currentUser={query.data.currentUser} /> : <Text>Loading</Text>;
}

const target = { url: "https://storage.example/place", resourceUrl: "r", parameters: [] };
/**
 * What the server says on the way of an upload, in order: a place for the file, the file's arrival
 * there, and the finished record. Its id 9 is the one that the avatar is then set to.
 */
const uploads = {
  StagedUploadsCreate: { stagedUploadsCreate: { stagedTargets: [target], userErrors: [] } },
  "/place": new Response(null, { status: 204 }),
  StagedUploadsComplete: {
    stagedUploadsComplete: {
      files: [{ __typename: "UserImage", id: "9", fileStatus: "PROCESSING", image: null }],
      userErrors: [],
    },
  },
};

/** Whether a picture of that address is drawn. */
const isShown = (url: string) => JSON.stringify(screen.toJSON()).includes(url);

async function choose(row: string) {
  // Finding the button also waits for the first answer, as Page shows no avatar before it.
  await fireEvent.press(await screen.findByRole("button", { name: "Change your photo" }));
  await fireEvent.press(screen.getByText(row));
}

beforeEach(() => {
  toast.value = null;
});

test("a new photo shows at once, and until the server has its own", async () => {
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  // Read anew by the network function below, so a new value counts from the next request on.
  let answer = avatarOf("READY", OLD);
  let confirm: (answer: unknown) => void = () => undefined;
  // It may be confirmed before it is sent.
  const saved = new Promise((resolve) => {
    confirm = resolve;
  });
  await renderApp(<Page />, {
    network: { ...uploads, AccountsAvatar: () => answer, UserAvatarSet: () => saved },
  });
  await waitFor(() => expect(isShown(OLD)).toBe(true));

  await choose("Choose a photo");
  // The server hasn't confirmed anything here, so this picture can come only from the early write
  // to the cache.
  await waitFor(() => expect(isShown(photo.path)).toBe(true));
  await act(async () => confirm({ userAvatarSet: { userErrors: [] } }));
  // The photo is stored only after the confirmation, hence the wait.
  await waitFor(async () => expect(await keyValueStore.getItem("optimisticAvatar")).toContain(photo.path));

  // Busy with it, the server still has the picture of before.
  answer = avatarOf("PROCESSING", OLD);
  await act(() => refetch());
  // The fresh answer has overwritten the cache with the old address, so what keeps the photo on
  // the screen is the stored copy.
  expect(isShown(photo.path)).toBe(true);

  answer = avatarOf("READY", SERVERS);
  await act(() => refetch());
  expect(isShown(SERVERS)).toBe(true);
  // Once the server's own picture is ready the stored copy has to go, or it would hide later ones.
  await waitFor(async () => expect(await keyValueStore.getItem("optimisticAvatar")).toBeNull());
});

test("a photo that the server refuses gives way to the one before", async () => {
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  // The request itself succeeds; the refusal is in userErrors, which the upload must treat as a
  // failure too.
  const UserAvatarSet = { userAvatarSet: { userErrors: [{ message: "No" }] } };
  await renderApp(<Page />, {
    network: { ...uploads, AccountsAvatar: avatarOf("READY", OLD), UserAvatarSet },
  });
  await choose("Choose a photo");
  await waitFor(() => expect(toast.value).toMatchObject({ type: "error" }));
  // It is drawn a moment after the toast is asked for.
  await waitFor(() => expect(isShown(OLD)).toBe(true));
  // A refused photo must not come back at the next start.
  expect(await keyValueStore.getItem("optimisticAvatar")).toBeNull();
});

test("a photo that the server has taken stays when only its answer is lost", async () => {
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  let answer = avatarOf("READY", OLD);
  // Acts as a server that saves the picture and then loses the line. The next answer has the id 9
  // of the uploaded file, by which the upload can tell that its change was made after all.
  const take = () => {
    answer = avatarOf("PROCESSING", OLD);
    answer.currentUser.avatar.id = "9";
    throw new TypeError("offline");
  };
  await renderApp(<Page />, { network: { ...uploads, AccountsAvatar: () => answer, UserAvatarSet: take } });
  await choose("Choose a photo");
  await waitFor(async () => expect(await keyValueStore.getItem("optimisticAvatar")).toContain(photo.path));
  expect(isShown(photo.path)).toBe(true);
  // The lost answer alone must not be told as a failure.
  expect(toast.value).toBeNull();
});

test("who has refused the camera for good is led to the settings at the next try", async () => {
  // Denied means that the system may still ask; blocked, as the answer to it, means that it won't
  // again.
  jest.mocked(checkPermission).mockResolvedValue("denied");
  jest.mocked(requestPermission).mockResolvedValue("blocked");
  await renderApp(<Page />, { network: { AccountsAvatar: avatarOf("READY", OLD) } });
  await choose("Take a photo");
  await waitFor(async () => expect(await keyValueStore.getItem("cameraPermissionBlocked")).toBe("true"));
  // The user has just refused, so the first time there is no alert, only the stored mark.
  expect(screen.queryByText("Tovo can’t use the camera")).toBeNull();

  await choose("Take a photo");
  await fireEvent.press(await screen.findByText("Not now"));
  // Still one: the second try found the mark and showed the alert without asking the system.
  expect(requestPermission).toHaveBeenCalledTimes(1);
  expect(takePhoto).not.toHaveBeenCalled();

  // As if the user had allowed it in the settings: the mark must go, and the camera opens.
  jest.mocked(checkPermission).mockResolvedValue("granted");
  jest
    .mocked(takePhoto)
    .mockRejectedValue(Object.assign(new Error("closed"), { code: "E_PICKER_CANCELLED" }));
  await choose("Take a photo");
  await waitFor(() => expect(takePhoto).toHaveBeenCalled());
  expect(await keyValueStore.getItem("cameraPermissionBlocked")).toBeNull();
  // Closing the camera is the user's own choice and no error.
  expect(toast.value).toBeNull();
});
