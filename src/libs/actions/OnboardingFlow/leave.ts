import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setDisableDismissOnEscape} from '@/libs/actions/Modal';
import {onServerDataReady} from '@/libs/actions/Onboarding';
import {completeOnboarding} from '@/libs/actions/Report/completeOnboarding';
import {getOnboardingMessages} from '@/libs/model/OnboardingUtils';
import {findLastAccessedReport, isDovettaChatReport, isSelfDM} from '@/libs/model/ReportUtils';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {shouldOpenOnAdminRoom} from '@/libs/Navigation/helpers/deepLinks';
import {isFullScreenName} from '@/libs/Navigation/relations';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {Permissions} from '@/libs/records/Permissions';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {ROUTES} from '@/ROUTES';
import type {OnboardingCompanySize, OnboardingPurpose} from '@/types';
import {setOnboardingAdminsChatReportID, setOnboardingPolicyID} from './answers';
import {startOnboardingFlow} from './entry';

function findReportToOpen(
    isSmallScreen: boolean,
    canUseDefaultRooms: boolean,
    policyID: string | undefined,
    adminsChatReportID: string | undefined,
    isAdminsChatForbidden: boolean,
): string | undefined {
    if (!isSmallScreen) {
        return isAdminsChatForbidden ? undefined : adminsChatReportID;
    }
    const report = findLastAccessedReport(!canUseDefaultRooms, shouldOpenOnAdminRoom() && !isAdminsChatForbidden);
    const isOfFirstSteps = !report || report.policyID === policyID || isDovettaChatReport(report) || isSelfDM(report);
    return isOfFirstSteps ? undefined : report.reportID;
}

/** Whoever has come by the code of somebody, or another link to a page above the chats, goes on there. */
export const isLinkedPageOpen = (): boolean => !isFullScreenName(navigationRef.getRootState()?.routes.at(-1)?.name);

/** To the chat in which the first tasks stand, and then to the test drive. */
export function navigateAfterOnboarding(
    isSmallScreen: boolean,
    canUseDefaultRooms: boolean,
    onboardingPolicyID?: string,
    onboardingAdminsChatReportID?: string,
    shouldPreventOpenAdminRoom = false,
): void {
    setDisableDismissOnEscape(false);
    const reportID = findReportToOpen(isSmallScreen, canUseDefaultRooms, onboardingPolicyID, onboardingAdminsChatReportID, shouldPreventOpenAdminRoom);
    if (reportID && !isLinkedPageOpen()) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    }
    if (!onboardingPolicyID || onboardingAdminsChatReportID) {
        Navigation.isNavigationReady().then(() => Navigation.navigate(ROUTES.TEST_DRIVE_MODAL_ROOT.route));
    }
}

export function navigateAfterOnboardingWithMicrotaskQueue(...place: Parameters<typeof navigateAfterOnboarding>): void {
    // Any sooner, the way back of the closed pages in a browser would take the next one along.
    Navigation.dismissModal({callback: () => Navigation.setNavigationActionToMicrotaskQueue(() => navigateAfterOnboarding(...place))});
}

type Ending = {
    engagementChoice: OnboardingPurpose;
    firstName?: string;
    lastName?: string;
    /** The workspace that was made on the way, with its admins room. */
    policyID?: string;
    adminsChatReportID?: string;
    /** One that somebody is in at once: they have enough to see. */
    joinedPolicyID?: string;
    companySize?: OnboardingCompanySize;
    userReportedIntegration?: string;
    selectedInterestedFeatures?: string[];
    shouldPreventOpenAdminRoom?: boolean;
};

/** Ends the first steps, from whichever page is the last. */
export function finishOnboarding({policyID, adminsChatReportID, joinedPolicyID, shouldPreventOpenAdminRoom, engagementChoice, ...answers}: Ending): void {
    const placeID = joinedPolicyID ?? policyID;
    const shouldSkipTestDriveModal = !!placeID && !adminsChatReportID;
    completeOnboarding({
        ...answers,
        engagementChoice,
        onboardingMessage: getOnboardingMessages().onboardingMessages[engagementChoice],
        adminsChatReportID,
        onboardingPolicyID: policyID,
        shouldSkipTestDriveModal,
    });
    setOnboardingAdminsChatReportID();
    setOnboardingPolicyID();
    const canUseDefaultRooms = Permissions.isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS, Korund.get(KORUNDKEYS.BETAS), Korund.get(KORUNDKEYS.BETA_CONFIGURATION));
    const exitReportID = adminsChatReportID ?? (shouldSkipTestDriveModal ? undefined : Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID));
    navigateAfterOnboardingWithMicrotaskQueue(getIsNarrowLayout(), canUseDefaultRooms, placeID, exitReportID, shouldPreventOpenAdminRoom);
}

/** Addresses with a "+" are those of tests, whose rooms nobody looks after. */
export const isTestAddress = () => getCurrentUserEmail().includes('+');

type CompletionCallbacks = {onCompleted?: () => void; onNotCompleted?: () => void; onCanceled?: () => void};

let wasReportedAsNotCompleted = false;

/**
 * Tells other features whether somebody has been through the first steps. At most one callback runs.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export async function isOnboardingFlowCompleted({onCompleted, onNotCompleted, onCanceled}: CompletionCallbacks): Promise<void> {
    await onServerDataReady();
    const account = Korund.get(KORUNDKEYS.ACCOUNT);
    const onboarding = Korund.get(KORUNDKEYS.NVP_ONBOARDING);
    if (account?.needsTwoFactorAuthSetup && (!account.requiresTwoFactorAuth || account.twoFactorAuthSetupInProgress)) {
        return;
    }
    if (isEmptyObject(onboarding) || onboarding?.hasCompletedGuidedSetupFlow === undefined) {
        onCanceled?.();
    } else if (onboarding.testDriveModalDismissed === false) {
        Navigation.setNavigationActionToMicrotaskQueue(() => {
            const onboardingInitialPath = ROUTES.TEST_DRIVE_MODAL_ROOT.route;
            if (!Navigation.getActiveRoute().includes(onboardingInitialPath)) {
                startOnboardingFlow({onboardingInitialPath, isUserFromPublicDomain: false, hasAccessiblePolicies: false, onboardingValues: onboarding});
            }
        });
    } else if (onboarding.hasCompletedGuidedSetupFlow) {
        wasReportedAsNotCompleted = false;
        onCompleted?.();
    } else if (!wasReportedAsNotCompleted) {
        wasReportedAsNotCompleted = true;
        onNotCompleted?.();
    }
}
