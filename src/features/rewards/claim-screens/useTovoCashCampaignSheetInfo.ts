import { useApolloClient } from "@apollo/client/react";
import {
  Eligibility,
  PayConfirmStatus,
  RewardVoucherCampaignScreenNameTypeEnum as ScreenName,
} from "@app/schema";
import { useEffect, useRef, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { emailValid } from "@/core/lib/emailValid";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { useOpenEmailApp } from "@/features/order-import/forwarding/useOpenEmailApp";
import { useEmailSignInWithCheckEmailNavigation } from "@/features/pay/sign-up/useEmailSignInWithCheckEmailNavigation";
import { failureText } from "@/features/pay/verification/PhoneVerificationError";
import { usePhoneVerificationStart } from "@/features/pay/verification/usePhoneVerificationStart";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { useToast } from "@/shared/components/toast/useToast";
import { needsSignIn, UNANSWERED } from "@/shop/rewards/claimErrors";
import { TovoCashRewardVoucherCampaignDetailsDocument } from "../claim-sheets/campaignDetails.generated";
import { refusalOf } from "../claim-sheets/collectCampaign";
import { type CampaignDetails, customize, type SheetParams } from "../claim-sheets/customization";
import { useCollectTovoCashRewardVoucherCampaign } from "../claim-sheets/useCollectTovoCashRewardVoucherCampaign";
import { claimSheetText, type SheetId } from "./claimSheetText";
import { interactionEventForPhase, pressedInPhase } from "./interactions";
import { playRewardSound } from "./rewardSound";
import { sheetElement } from "./sheetElement";
import { useTovoCashSuccessCustomization } from "./useTovoCashSuccessCustomization";
import type { SentCode } from "./VerifyPhoneNumber";

interface Options {
  campaignHandle: string;
  voucherCode?: string;
  /** As they were when the screen opened. */
  details: CampaignDetails;
}

/** So long a claim shows that it is running, in milliseconds. */
const LEAST_DURATION = 1000;

const { NOT_ELIGIBLE_ALREADY_CLAIMED: ALREADY_CLAIMED, NOT_ELIGIBLE_AFTER_ACTIVE_PERIOD: ENDED } =
  Eligibility;

/** Leads through the claim of a campaign: what each step shows, and what its button does. */
export default function useTovoCashCampaignSheetInfo({ campaignHandle, voucherCode, ...opened }: Options) {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { showErrorWithNetworkCheck } = useToast();
  const { isVerifiedUser } = useAuthentication();
  const { collectTovoCashRewardVoucherCampaign, collectingStatus } =
    useCollectTovoCashRewardVoucherCampaign(campaignHandle);
  const signInWithEmail = useEmailSignInWithCheckEmailNavigation();
  const openEmailApp = useOpenEmailApp();

  const [details, setDetails] = useState(opened.details);
  const campaign = details.tovoCashRewardVoucherCampaign;
  const customizations = campaign?.screenCustomizations;
  const [email, setEmail] = useState("");
  const [phoneNumber, setPhoneNumber] = useState("");
  const [phoneError, setPhoneError] = useState<string>();
  const [sentCode, setSentCode] = useState<SentCode>();
  const [claimedAmount, setClaimedAmount] = useState<MoneyV2 | null>();
  const [errorCode, setErrorCode] = useState<string | undefined>(() => endOf(details));
  const [sheetId, setSheetId] = useState<SheetId>(() => firstStep(details));
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const pageType = PageType.TovoCashRewardVoucherCampaignCollect;
  const newNumber = usePhoneVerificationStart({ phoneNumber, pageType });
  const knownNumber = usePhoneVerificationStart({
    mode: "confirm",
    pageType,
    showErrorWhenSendingFails: true,
  });
  const success = useTovoCashSuccessCustomization({
    amount: formatMoneyV2(claimedAmount, { minimumFractionDigits: 0 }),
    customizations,
  });

  const { send } = useActions(() => ({
    report: (interactionType: InteractionType | undefined) =>
      interactionType &&
      reportEvent({ type: "interaction", interactionType, interactionValue: campaignHandle, pageType }),

    /** One thing at a time: a second press would send another mail, code or claim. */
    async run(task: () => Promise<unknown>) {
      if (isRunning.current) return;
      isRunning.current = true;
      setBusy(true);
      try {
        await task();
      } finally {
        isRunning.current = false;
        setBusy(false);
      }
    },

    succeed(amount: MoneyV2 | null | undefined) {
      setClaimedAmount(amount);
      setSheetId("ClaimSuccess");
      playRewardSound();
    },

    async claim() {
      const collection = await collectTovoCashRewardVoucherCampaign({
        handle: campaignHandle,
        voucherCode,
        delay: LEAST_DURATION,
      });
      const refusal = refusalOf(collection);
      if (!refusal) return send.succeed(collection.rewardVoucher?.amount);
      setErrorCode(refusal);
      setSheetId(refusal === ALREADY_CLAIMED ? "AlreadyClaimed" : "GenericError");
    },

    /** Claims, or asks for what is still missing. */
    async goOn({ payUserStatus, tovoCashRewardVoucherCampaign }: CampaignDetails) {
      const status = payUserStatus?.status;
      const needsWallet = tovoCashRewardVoucherCampaign?.requirePayVerification ?? false;
      const isVerified = isVerifiedUser.peek();
      if (status === PayConfirmStatus.confirmed || (!needsWallet && isVerified)) return send.claim();
      if (!isVerified) return setSheetId("EnterEmail");
      if (status !== PayConfirmStatus.must_confirm_phone_number) return setSheetId("EnterPhoneNumber");
      const [completionToken, number = ""] = await knownNumber.sendCode();
      setSentCode({ mode: "confirm", phoneNumber: number, completionToken });
      setSheetId("VerifyPhoneNumber");
    },

    /** Who has opened the mailed link can be another user by now, with a wallet and claims of their own. */
    async goOnAsAnotherUser() {
      try {
        const { data } = await client.query({
          query: TovoCashRewardVoucherCampaignDetailsDocument,
          variables: { handle: campaignHandle, voucherCode },
          fetchPolicy: "network-only",
        });
        if (!data) throw new Error("The campaign's details didn't come");
        setDetails(data);
        setErrorCode(endOf(data));
        const step = firstStep(data);
        if (step === "WandIntro") await send.goOn(data);
        else setSheetId(step);
      } catch {
        showErrorWithNetworkCheck();
        setSheetId("WandIntro");
      }
    },

    async sendEmail() {
      const address = email.trim();
      if (!emailValid(address)) return false;
      const isSent = await signInWithEmail({ email: address, page: pageType });
      if (isSent) setSheetId("VerifyEmail");
      return isSent;
    },

    async sendCode() {
      if (!phoneNumber) return false;
      try {
        const [completionToken] = await newNumber.sendCode();
        setSentCode({ mode: "set", phoneNumber, completionToken });
        setSheetId("VerifyPhoneNumber");
        return true;
      } catch (error) {
        setPhoneError(failureText(error));
        return false;
      }
    },

    close: () => navigation.goBack(),

    /** False when it came to nothing. */
    async act(): Promise<unknown> {
      switch (sheetId) {
        case "WandIntro":
          return send.goOn(details);
        case "EnterEmail":
          return send.sendEmail();
        case "VerifyEmail":
          return openEmailApp();
        case "EnterPhoneNumber":
          return send.sendCode();
        case "ClaimSuccess":
          send.report(interactionEventForPhase("Exit"));
          return success.onButtonPress();
        case "AlreadyClaimed":
          return send.close();
        case "GenericError":
          if (errorCode === UNANSWERED) return send.claim();
          return errorCode && needsSignIn(errorCode) ? setSheetId("EnterEmail") : send.close();
      }
    },

    press: () =>
      send.run(async () => {
        const wasDone = await send.act().catch(() => false);
        if (wasDone !== false) send.report(pressedInPhase[sheetId]);
      }),

    phoneVerified() {
      produceEventBusEvent("pay_phone_number_confirmed");
      void send.run(send.claim);
    },
  }));

  useEffect(() => {
    // A screen is drawn before its page view begins.
    setTimeout(() => send.report(interactionEventForPhase(sheetId)));
  }, [sheetId, send]);
  useEventBusConsumer({
    eventId: "email_verified",
    observer() {
      if (sheetId === "EnterEmail" || sheetId === "VerifyEmail") void send.run(send.goOnAsAnotherUser);
    },
  });
  useEventBusConsumer({
    eventId: "tovo_cash_campaign_claimed",
    observer({ handle, claimedAmount: amount }) {
      // The answer was lost, and the claim had worked. Another try that is running tells it by itself.
      const isLate = sheetId === "GenericError" && !isRunning.current;
      if (handle === campaignHandle && isLate) send.succeed(amount);
    },
  });

  const isError = sheetId === "AlreadyClaimed" || sheetId === "GenericError";
  const voucherAmount = formatMoneyV2(campaign?.knownVoucherAmount, { minimumFractionDigits: 0 });
  const customized =
    sheetId === "ClaimSuccess"
      ? success.sheetParams
      : customize({
          screen: isError ? ScreenName.ERROR : ScreenName.CLAIM,
          amount: voucherAmount,
          customizations,
          defaults: claimSheetText({
            sheetId,
            voucherAmount,
            email: email.trim(),
            phoneNumber: sentCode?.phoneNumber ?? phoneNumber,
            errorCode,
          }),
        }).sheetParams;
  const sheetParams: SheetParams = {
    ...customized,
    customElements: sheetElement({
      sheetId,
      color: customized.uiColors.color,
      email,
      setEmail,
      phoneError,
      setPhoneError,
      phoneNumber,
      setPhoneNumber,
      sentCode,
      onButtonPress: send.press,
      onVerified: send.phoneVerified,
      goToEnterEmail: () => setSheetId("EnterEmail"),
      goToEnterPhoneNumber: () => setSheetId("EnterPhoneNumber"),
    }),
  };
  return {
    sheetId,
    sheetParams,
    onButtonPress: send.press,
    close: send.close,
    buttonLoading: isBusy || collectingStatus === "collecting",
  };
}

/** Why nobody can claim it any more. */
const endOf = ({ tovoCashRewardVoucherCampaign: campaign }: CampaignDetails) =>
  !campaign || campaign.eligibility === ENDED ? ENDED : undefined;

function firstStep(details: CampaignDetails): SheetId {
  if (endOf(details)) return "GenericError";
  const isClaimed = details.tovoCashRewardVoucherCampaign?.eligibility === ALREADY_CLAIMED;
  return isClaimed ? "AlreadyClaimed" : "WandIntro";
}
