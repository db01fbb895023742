import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { PhoneNumberVerificationView } from "./PhoneNumberVerificationView";

afterEach(() => jest.useRealTimers());

test("another code or number is offered after five seconds; another code is asked about first", async () => {
  jest.useFakeTimers();
  const resendCode = jest.fn();
  const onRemovePhoneNumber = jest.fn();
  const nothing = () => undefined;
  await renderApp(
    <PhoneNumberVerificationView
      phoneNumber="+1 503 555 0142"
      verification={{
        isVerifyingCode: false,
        isSendingCode: false,
        isRemovingNumber: false,
        verificationError: "sms_limit_exceeded",
        clearVerificationError: nothing,
        submitCode: async () => undefined,
        resendCode,
      }}
      shouldShowMenuOnResend
      onRemovePhoneNumber={onRemovePhoneNumber}
    />,
  );
  expect(screen.getByText(/Too many codes/)).toBeOnTheScreen();
  const pressBoth = async () => {
    await fireEvent.press(screen.getByTestId("REMOVE_PHONE_BUTTON"));
    await fireEvent.press(screen.getByText("Send a new code"));
  };
  await act(async () => jest.advanceTimersByTime(4900));
  await pressBoth();
  expect(onRemovePhoneNumber).not.toHaveBeenCalled();
  expect(screen.queryByText("Resend")).toBeNull();

  await act(async () => jest.advanceTimersByTime(200));
  await pressBoth();
  expect(onRemovePhoneNumber).toHaveBeenCalledTimes(1);
  expect(resendCode).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText("Resend"));
  expect(resendCode).toHaveBeenCalledTimes(1);
});
