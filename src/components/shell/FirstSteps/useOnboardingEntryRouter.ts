/*
 * Sends a signed-in person to whatever they have to deal with first: two-factor setup, the welcome
 * for migrated users, the explanation for the hybrid app, or onboarding. One decision function
 * goes through these in that order, and the first two end the run. It runs again after
 * interactions whenever the path or one of the watched records changes, so two refs remember what
 * has already been opened. Nothing is decided while records load or when the session is anonymous,
 * a support one or a delegate's.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useRootNavigationState} from '@/hooks/navigation/useRootNavigationState';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {startOnboardingFlow} from '@/libs/actions/OnboardingFlow/entry';
import {isAnonymousUser, isSupportAuthToken} from '@/libs/actions/Session';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {buildCannedSearchQuery} from '@/libs/model/SearchQueryUtils';
import {hasCompletedGuidedSetupFlowSelector, isOnboardingDone, isProductTrainingElementDismissed, tryNuvoKorundSelector} from '@/libs/model/UserUtils';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {isBlockedByTwoFactorSetup} from '@/libs/Navigation/helpers/twoFactorGate';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {GTM} from '@/libs/services/telemetry';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';

function welcomeMigratedUser(): void {
    // The decision may run again while the modal is on top, and without this check it would be
    // opened once more.
    if (navigationRef.getRootState()?.routes.at(-1)?.name !== NAVIGATORS.MIGRATED_USER_MODAL_NAVIGATOR) {
        // The search page goes first so that it lies beneath the modal when that closes.
        Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery({type: CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT})}));
        Navigation.navigate(ROUTES.MIGRATED_USER_WELCOME_MODAL.getRoute(true));
    }
}

/** Decides what a signed-in person has to see before anything else, once the screen has come to rest. */
export function useOnboardingEntryRouter(): void {
    const [isLoadingApp] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const [onboarding, onboardingResult] = useKorundWithSnapshot(KORUNDKEYS.NVP_ONBOARDING);
    const [account, accountResult] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [dismissed, dismissedResult] = useKorundWithSnapshot(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    const [tryNuvo, tryNuvoResult] = useKorundWithSnapshot(KORUNDKEYS.NVP_TRY_NUVO);
    // The record behind the migration matters for waiting only in the hybrid app; elsewhere its
    // loading doesn't hold up the decision.
    const isLoading = isLoadingKorundValue(onboardingResult, accountResult, dismissedResult) || (CONFIG.IS_HYBRID_APP && isLoadingKorundValue(tryNuvoResult));
    const currentPath = useRootNavigationState((state) => (state ? Navigation.getActiveRoute() : undefined));
    // Refs, not state: changing them must not cause another render, and they have to outlast the
    // runs of the effect.
    const hasStarted = useRef(false);
    const hasOpenedTwoFactor = useRef(false);

    const start = () => {
        // Set before anything is opened, because the navigation changes the path and so brings on
        // another decision.
        hasStarted.current = true;
        const isSetUp = hasCompletedGuidedSetupFlowSelector(onboarding);
        const purpose = Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED);
        const lastPath = Korund.get(KORUNDKEYS.ONBOARDING_LAST_VISITED_PATH);
        // A saved path means that onboarding is being resumed, so the sign-up event goes out only
        // for a person with neither a finished setup nor such a path.
        if (!isSetUp && !lastPath) {
            GTM.publishEvent(CONST.ANALYTICS.EVENT.SIGN_UP, getCurrentUserAccountID());
        }
        // Somebody whose guided setup is complete, but whose onboarding isn't done, goes to the
        // test drive. Others resume at their last path.
        startOnboardingFlow({
            onboardingValuesParam: onboarding,
            onboardingValues: onboarding,
            isUserFromPublicDomain: !!account?.isFromPublicDomain,
            hasAccessiblePolicies: !!account?.hasAccessibleDomainPolicies,
            currentOnboardingPurposeSelected: purpose,
            currentOnboardingCompanySize: Korund.get(KORUNDKEYS.ONBOARDING_COMPANY_SIZE),
            onboardingInitialPath: isSetUp ? ROUTES.TEST_DRIVE_MODAL_ROOT.route : lastPath,
        });
    };

    const decide = useEffectEvent(() => {
        // The query is cut off first, so a transition route that is merely named in a parameter
        // doesn't count.
        const isHandOver = !!currentPath?.replace(/\?.*$/, '').includes(ROUTES.TRANSITION_BETWEEN_APPS);
        const isForOthers = isAnonymousUser() || isSupportAuthToken() || !!account?.delegatedAccess?.delegate;
        // Loading has to be exactly false: undefined means that it isn't known yet, and that waits
        // as well.
        if (isHandOver || isLoadingApp !== false || isForOthers || isLoading || currentPath?.endsWith('/r')) {
            return;
        }
        // Setup stays due while two-factor isn't required yet, or is but its setup is still in
        // progress.
        if (account?.needsTwoFactorAuthSetup && (!account.requiresTwoFactorAuth || account.twoFactorAuthSetupInProgress)) {
            // A later run with the setup still due opens nothing, and clears hasStarted so that
            // onboarding can start once the setup is through.
            if (hasOpenedTwoFactor.current) {
                hasStarted.current = false;
                return;
            }
            hasOpenedTwoFactor.current = true;
            // Who is setting it up already isn't sent back to the beginning.
            if (isBlockedByTwoFactorSetup(currentPath ?? '')) {
                Navigation.navigate(ROUTES.REQUIRE_TWO_FACTOR_AUTH);
            }
            return;
        }
        const {hasBeenAddedToNudgeMigration, isHybridAppOnboardingCompleted} = tryNuvoKorundSelector(tryNuvo);
        // A migrated person never reaches onboarding here, even after the welcome was dismissed,
        // since the return stands outside the check.
        if (hasBeenAddedToNudgeMigration) {
            if (!isProductTrainingElementDismissed(CONST.MIGRATED_USER_WELCOME_MODAL, dismissed)) {
                welcomeMigratedUser();
            }
            return;
        }
        if (CONFIG.IS_HYBRID_APP && isHybridAppOnboardingCompleted === false) {
            Navigation.navigate(ROUTES.EXPLANATION_MODAL_ROOT);
        }
        // In the hybrid app an undefined flag does neither: the explanation needs false and
        // onboarding needs true, so an unknown answer waits for the next run.
        const mayStart = !CONFIG.IS_HYBRID_APP || isHybridAppOnboardingCompleted === true;
        if (mayStart && !hasStarted.current && !isOnboardingDone(onboarding)) {
            start();
        }
    });

    // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may change the decision
    useEffect(() => runAfterInteractions(() => decide()), [currentPath, isLoadingApp, isLoading, onboarding, account, dismissed, tryNuvo]);
}
