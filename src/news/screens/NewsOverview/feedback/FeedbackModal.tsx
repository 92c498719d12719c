import { useState } from "react";
import { StyleSheet } from "react-native";
import {
  SnowplowNotSatisfiedAndFurtherImprovementQuestion as Improvement,
  SnowplowSatisfiedAndReviewQuestion as Review,
  SnowplowSatisfiedQuestion as Satisfied,
} from "@/analytics/model/vocabulary";
import type { AppReview } from "@/analytics/state/trackingActions";
import { BuildConfig, ifIos } from "@/core/config/buildConfig";
import { UserFeedbackType } from "@/core/state/feedback";
import { Icon } from "@/design/components/Icon/Icon";
import { InputModal } from "@/design/components/InputModal/InputModal";
import { Metrics } from "@/design/metrics";
import { GeneralTestIds } from "@/design/testIds/general";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { openAddress } from "@/platform/system/links";
import { Touchable } from "@/platform/views/touchable";
import { FeedbackContent } from "./FeedbackContent";

type Step = "question" | "satisfied" | "dissatisfied";
/**
 * What happens after the feedback dialog has closed: the URL to open, if any, and whether the
 * dialog is never shown again.
 */
type Ending = { address?: string; neverShow: boolean };

type FeedbackModalProps = {
  feedbackAnswer: (answer: UserFeedbackType) => void;
  setShowFeedbackModalFalse: (neverShow: boolean) => void;
  setTrackingAppSurvey: (data: AppReview) => void;
};

export function FeedbackModal({
  feedbackAnswer,
  setShowFeedbackModalFalse,
  setTrackingAppSurvey,
}: FeedbackModalProps) {
  const { grayIcon } = useTheme().mainTheme.colors;
  const [step, setStep] = useState<Step>("question");
  const [ending, setEnding] = useState<Ending>();

  const hide = (then: Partial<Ending> = {}) => setEnding({ neverShow: false, ...then });
  const review = (answer: string, then?: Partial<Ending>) => {
    setTrackingAppSurvey({ satisfiedQuestion: Satisfied.YES, satisfiedAndReviewQuestion: answer });
    hide(then);
  };
  const improve = (answer: string, then?: Partial<Ending>) => {
    setTrackingAppSurvey({
      satisfiedQuestion: Satisfied.NO,
      notSatisfiedAndFurtherImprovementQuestion: answer,
    });
    hide(then);
  };
  const answer = (type: UserFeedbackType, next: Step) => () => {
    feedbackAnswer(type);
    setStep(next);
  };
  const close = () => {
    if (step === "satisfied") review(Review.CLOSEWINDOW);
    else if (step === "dissatisfied") improve(Improvement.CLOSEWINDOW);
    else {
      hide();
      feedbackAnswer(UserFeedbackType.CLOSE);
    }
  };

  const store = ifIos(BuildConfig.IOS_STORE_URL, BuildConfig.ANDROID_STORE_URL);
  const steps = {
    question: {
      title: i18n.t("feedback.satisfiedQuestion.title"),
      subTitle: i18n.t("feedback.satisfiedQuestion.subtitle"),
      buttons: [
        [i18n.t("feedback.satisfiedQuestion.sure"), answer(UserFeedbackType.YES, "satisfied")],
        [
          i18n.t("feedback.satisfiedQuestion.notEntirely"),
          answer(UserFeedbackType.NO, "dissatisfied"),
        ],
      ],
    },
    satisfied: {
      title: i18n.t("feedback.satisfiedFeedback.title"),
      subTitle: i18n.t("feedback.satisfiedFeedback.subtitle"),
      buttons: [
        [
          i18n.t("feedback.satisfiedFeedback.review"),
          () => review(Review.REVIEWAPPSTORE, { address: store, neverShow: true }),
          store,
        ],
        [
          i18n.t("feedback.satisfiedFeedback.reviewLater"),
          () => {
            review(Review.REVIEWAPPSTORELATER);
            feedbackAnswer(UserFeedbackType.LATER);
          },
        ],
        [i18n.t("feedback.satisfiedFeedback.noReview"), () => review(Review.NOREVIEWAPPSTORE)],
      ],
    },
    dissatisfied: {
      title: i18n.t("feedback.notSatisfiedFeedback.title"),
      subTitle: i18n.t("feedback.notSatisfiedFeedback.subtitle"),
      buttons: [
        [
          i18n.t("feedback.notSatisfiedFeedback.help"),
          () => improve(Improvement.WANTTOHELP, { address: BuildConfig.FEEDBACK_CONTACT_URL }),
          BuildConfig.FEEDBACK_CONTACT_URL,
        ],
        [i18n.t("feedback.notSatisfiedFeedback.ratherNot"), close],
      ],
    },
  } as const;
  const { title, subTitle, buttons } = steps[step];

  return (
    <InputModal
      isVisible={!ending}
      setVisibleFalse={close}
      ignoresBackdrop
      label={title}
      onModalHide={() => {
        if (ending?.address) openAddress(ending.address);
        setShowFeedbackModalFalse(ending?.neverShow ?? false);
      }}
      testID={GeneralTestIds.feedback.inputModal}
    >
      <FeedbackContent title={title} subTitle={subTitle} buttons={buttons} />
      <Touchable
        role="button"
        aria-label={spoken("close")}
        onPress={close}
        style={styles.close}
        testID={GeneralTestIds.feedback.closeButton}
      >
        <Icon name={Icons.CloseThin} color={grayIcon} size={Metrics.icons.medium} />
      </Touchable>
    </InputModal>
  );
}

const styles = StyleSheet.create({
  close: { position: "absolute", top: 0, right: 0, padding: Metrics.margins.small },
});
