/*
 * Holds the training windows, all drawn by FeatureTrainingModal and differing in their content and
 * in what is recorded when they are answered. Three of them show at once and pass their handlers
 * straight on. The welcome for migrated users first waits for two stored values, then decides a
 * single time whether to appear or to go back.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {FeatureTrainingModal, TrainingPoints} from '@/components/attachments/FeatureTrainingModal';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useIsPaidPolicyAdmin} from '@/hooks/workspace/useIsPaidPolicyAdmin';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {openExternalLink} from '@/libs/actions/Link';
import {completeHybridAppOnboarding} from '@/libs/actions/OnboardingFlow/answers';
import {dismissProductTraining} from '@/libs/actions/ProductTraining';
import {dismissASAPSubmitExplanation} from '@/libs/actions/User';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {Log} from '@/libs/base/Log';
import {isProductTrainingElementDismissed, tryNuvoKorundSelector} from '@/libs/model/UserUtils';
import {Navigation} from '@/libs/Navigation';

const TRACK_TRAINING = CONST.FEATURE_TRAINING[CONST.FEATURE_TRAINING.CONTENT_TYPES.TRACK_EXPENSE];
const TRACK_TRAINING_RATIO = 39 / 32;

/** For people who come from the classic app. */
export function ExplanationModal() {
    // The onboarding is completed on closing, not on confirming, so the way in which the window is
    // closed makes no difference.
    const {translate} = useLocalize();
    return (
        <FeatureTrainingModal
            title={translate('onboarding.explanationModal.title')}
            description={translate('onboarding.explanationModal.description')}
            secondaryDescription={translate('onboarding.explanationModal.secondaryDescription')}
            confirmText={translate('footer.getStarted')}
            videoURL={CONST.WELCOME_VIDEO_URL}
            onClose={completeHybridAppOnboarding}
        />
    );
}

export function TrackTrainingPage() {
    // Only the help button has a handler here, which opens the article. What confirming does is
    // left to FeatureTrainingModal.
    const {translate} = useLocalize();
    return (
        <FeatureTrainingModal
            shouldShowDismissModalOption
            confirmText={translate('common.buttonConfirm')}
            helpText={translate('common.learnMore')}
            onHelp={() => openExternalLink(TRACK_TRAINING.LEARN_MORE_LINK)}
            videoURL={TRACK_TRAINING.VIDEO_URL}
            illustrationAspectRatio={TRACK_TRAINING_RATIO}
        />
    );
}

/** Why an expense went to its approver without anybody submitting it. */
export function AutoSubmitModal() {
    const {translate} = useLocalize();
    // The window reports whether it will show again, while the action wants to know whether it is
    // dismissed, hence the negation: willShowAgain false gives true. The call waits for running
    // interactions, such as the closing animation, to finish.
    return (
        <FeatureTrainingModal
            title={translate('autoSubmitModal.title')}
            description={translate('autoSubmitModal.description')}
            confirmText={translate('common.buttonConfirm')}
            shouldShowDismissModalOption
            onConfirm={(willShowAgain) => void runAfterInteractions(() => dismissASAPSubmitExplanation(!willShowAgain))}
        >
            <TrainingPoints
                points={[
                    {
                        illustration: 'ReceiptUpload',
                        textKey: 'autoSubmitModal.submittedExpensesTitle',
                        descriptionKey: 'autoSubmitModal.submittedExpensesDescription',
                    },
                    {illustration: 'Stopwatch', textKey: 'autoSubmitModal.pendingExpensesTitle', descriptionKey: 'autoSubmitModal.pendingExpensesDescription'},
                ]}
            />
        </FeatureTrainingModal>
    );
}

/**
 * Shared by the help button and by closing, so that either one counts as having seen the welcome.
 */
const dismissWelcome = () => dismissProductTraining(CONST.MIGRATED_USER_WELCOME_MODAL);

/** Greets somebody who was moved over from the classic app, once. */
export function MigratedUserWelcomeModal({route}: {route: {params?: {shouldOpenSearch?: string}}}) {
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isAdmin = useIsPaidPolicyAdmin();
    const [tryNuvo, tryNuvoResult] = useKorundWithSnapshot(KORUNDKEYS.NVP_TRY_NUVO);
    const [dismissed, dismissedResult] = useKorundWithSnapshot(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    // Nothing is drawn until the decision has turned this on.
    const [isEnabled, setIsEnabled] = useState(false);
    const isDecided = useRef(false);
    // Both values are needed. Deciding while one is still loading would take a missing value for
    // an answer.
    const isLoading = isLoadingKorundValue(tryNuvoResult, dismissedResult);

    // Once, when it opens: closing it changes what it is decided by.
    const decide = useEffectEvent(() => {
        // Set first, so that a later run of the effect does not decide again. As an effect event,
        // this function reads the latest values without making the effect depend on them.
        isDecided.current = true;
        const {hasBeenAddedToNudgeMigration} = tryNuvoKorundSelector(tryNuvo);
        const isDismissed = isProductTrainingElementDismissed(CONST.MIGRATED_USER_WELCOME_MODAL, dismissed);
        // Any non-empty text in shouldOpenSearch counts as yes. Somebody who was added to the
        // nudge and has not dismissed the welcome sees it; if one of the three conditions fails,
        // the window stays off.
        const shouldOpen = hasBeenAddedToNudgeMigration && !isDismissed && !!route.params?.shouldOpenSearch;
        Log.info(`[MigratedUserWelcomeModal] ${shouldOpen ? 'Enabling modal' : 'Conditions not met, keeping modal disabled'}`, false, {
            hasBeenAddedToNudgeMigration,
            isDismissed,
            shouldOpenSearch: route.params?.shouldOpenSearch,
        });
        if (shouldOpen) {
            setIsEnabled(true);
        } else {
            // The page would stay open with nothing in it, so it is left again.
            Navigation.goBack();
        }
    });
    // Runs on mount and whenever loading starts or ends. If both values are there from the start,
    // the decision falls in the first run.
    useEffect(() => {
        if (!isLoading && !isDecided.current) {
            decide();
        }
    }, [isLoading]);

    if (!isEnabled) {
        return null;
    }
    return (
        <FeatureTrainingModal
            title={translate('migratedUserWelcomeModal.title')}
            description={translate('migratedUserWelcomeModal.subtitle')}
            confirmText={translate('migratedUserWelcomeModal.confirmText')}
            helpText={translate('migratedUserWelcomeModal.helpText')}
            onHelp={() => {
                Log.info('[MigratedUserWelcomeModal] onHelp called, opening help URL based on admin status and device type');
                // The key is put together from two parts: an admin on a narrow layout gets
                // ADMIN_MIGRATED_MOBILE, an employee on a wide one EMPLOYEE_MIGRATED. "as const"
                // keeps the exact names in the type, so each combination must exist in STORYLANE.
                const tour = isAdmin ? 'ADMIN_MIGRATED' : 'EMPLOYEE_MIGRATED';
                openExternalLink(CONST.STORYLANE[`${tour}${shouldUseNarrowLayout ? '_MOBILE' : ''}` as const]);
                // Does not take the window away by itself: isEnabled was decided before and is not
                // worked out again from the stored value.
                dismissWelcome();
            }}
            onClose={() => {
                Log.info('[MigratedUserWelcomeModal] onClose called, dismissing product training');
                dismissWelcome();
            }}
        >
            <TrainingPoints
                points={[
                    {illustration: 'BrokenMagnifyingGlass', textKey: 'migratedUserWelcomeModal.features.search'},
                    {illustration: 'Telescope', textKey: 'migratedUserWelcomeModal.features.dovetta'},
                    {illustration: 'ChatBubbles', textKey: 'migratedUserWelcomeModal.features.chat'},
                ]}
            />
        </FeatureTrainingModal>
    );
}
