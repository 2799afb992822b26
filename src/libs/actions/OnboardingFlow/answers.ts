import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {createDisplayName} from '@/libs/model/PersonalDetailsUtils/facts/names';
import {Navigation} from '@/libs/Navigation';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {HybridAppModule} from '@/platform/hybridShell';
import {ROUTES} from '@/ROUTES';
import type {Onboarding, OnboardingCompanySize, OnboardingPurpose} from '@/types';

const {NVP_ONBOARDING} = KORUNDKEYS;
const {ONBOARDING_PERSONAL_DETAILS_FORM, ONBOARDING_PERSONAL_DETAILS_FORM_DRAFT, ONBOARDING_WORKSPACE_DETAILS_FORM_DRAFT} = KORUNDKEYS.FORMS;

export function setOnboardingPurposeSelected(purpose: OnboardingPurpose): void {
    Korund.set(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED, purpose);
}

export function setOnboardingCompanySize(companySize: OnboardingCompanySize): void {
    Korund.set(KORUNDKEYS.ONBOARDING_COMPANY_SIZE, companySize);
}

/** The accounting system that somebody says they use; "none" is an answer too. */
export function setOnboardingUserReportedIntegration(integration: string): void {
    Korund.set(KORUNDKEYS.ONBOARDING_USER_REPORTED_INTEGRATION, integration);
}

/** Ticks a feature of the new workspace, or unticks it. */
export function setOnboardingFeature(feature: string, isWanted: boolean): void {
    Korund.merge(KORUNDKEYS.ONBOARDING_INTERESTED_FEATURES, {[feature]: isWanted});
}

export function clearOnboardingFeatures(): void {
    Korund.set(KORUNDKEYS.ONBOARDING_INTERESTED_FEATURES, null);
}

/** The workspace that belongs to these first steps, until they are done. */
export function setOnboardingPolicyID(policyID?: string): void {
    Korund.set(KORUNDKEYS.ONBOARDING_POLICY_ID, policyID ?? null);
}

export function setOnboardingAdminsChatReportID(reportID?: string): void {
    Korund.set(KORUNDKEYS.ONBOARDING_ADMINS_CHAT_REPORT_ID, reportID ?? null);
}

/** The server merges this record, so that another device knows it too. */
function saveOnboarding(change: Partial<Onboarding>): void {
    write(WRITE_COMMANDS.SET_NAME_VALUE_PAIR, {name: NVP_ONBOARDING, value: JSON.stringify(change)}, {optimisticData: [mergeUpdate(NVP_ONBOARDING, change)]});
}

/** Whoever goes on without an address at work is asked for no code any more, and a refused address no longer stands in their way. */
export function setOnboardingMergeAccountStepValue(isCompleted: boolean, isSkipped: boolean): void {
    saveOnboarding({
        isMergeAccountStepCompleted: isCompleted,
        isMergeAccountStepSkipped: isSkipped,
        ...(isSkipped && {shouldValidate: false, isMergingAccountBlocked: false}),
    });
}

/** The test drive has been begun or declined, and isn't offered by itself again. */
export function dismissTestDriveModal(): void {
    if (Korund.get(NVP_ONBOARDING)?.testDriveModalDismissed === false) {
        saveOnboarding({testDriveModalDismissed: true});
    }
}

export function setSelfTourViewed(shouldUpdateLocallyOnly = false): void {
    if (shouldUpdateLocallyOnly) {
        Korund.merge(NVP_ONBOARDING, {selfTourViewed: true});
        return;
    }
    write(WRITE_COMMANDS.SELF_TOUR_VIEWED, {}, {optimisticData: [mergeUpdate(NVP_ONBOARDING, {selfTourViewed: true})]});
}

/** Back from the code to the address at work. */
export function updateOnboardingValuesAndNavigation({shouldValidate: _, ...onboarding}: Onboarding = {}): void {
    Korund.set(NVP_ONBOARDING, onboarding);
    Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.goBack(ROUTES.ONBOARDING_WORK_EMAIL.getRoute()));
}

/** The server hears of it with the last step. */
export function setDisplayName(firstName: string, lastName: string): void {
    const {accountID, email = ''} = Korund.get(KORUNDKEYS.SESSION) ?? {};
    if (accountID) {
        const displayName = createDisplayName(email, {firstName, lastName}, formatPhoneNumber);
        Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {firstName, lastName, displayName}});
    }
}

export function setPersonalDetails(firstName: string, lastName: string): void {
    Korund.merge(ONBOARDING_PERSONAL_DETAILS_FORM, {firstName, lastName});
}

export function clearPersonalDetailsDraft(): void {
    Korund.set(ONBOARDING_PERSONAL_DETAILS_FORM_DRAFT, null);
}

export function clearWorkspaceDetailsDraft(): void {
    Korund.set(ONBOARDING_WORKSPACE_DETAILS_FORM_DRAFT, null);
}

export function setWorkspaceCurrency(currency: string): void {
    Korund.merge(ONBOARDING_WORKSPACE_DETAILS_FORM_DRAFT, {currency});
}

/** Only inside the classic app, which asks for it before it opens this one by itself. */
export async function completeHybridAppOnboarding(): Promise<void> {
    if (!CONFIG.IS_HYBRID_APP) {
        return;
    }
    const {jsonCode} = await makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.COMPLETE_HYBRID_APP_ONBOARDING,
        {},
        {optimisticData: [mergeUpdate(KORUNDKEYS.NVP_TRY_NUVO, {classicRedirect: {completedHybridAppOnboarding: true}})]},
    );
    if (jsonCode !== undefined) {
        Log.info('[HybridApp] Onboarding status has changed. Propagating new value to Vetus', true);
        HybridAppModule.completeOnboarding({status: true});
    }
}
