import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {linkingConfig, type NavigationPartialState, navigationRef} from '@/libs/Navigation';
import {getAdaptedStateFromPath} from '@/libs/Navigation/helpers/getAdaptedStateFromPath';
import {parsePath} from '@/libs/Navigation/helpers/parsePath';
import {getFocusedRoute} from '@/libs/Navigation/helpers/state';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';
import type {Onboarding, OnboardingCompanySize, OnboardingPurpose} from '@/types';

const {ONBOARDING_CHOICES: CHOICE, ONBOARDING_COMPANY_SIZE: SIZE, ONBOARDING_SIGNUP_QUALIFIERS: QUALIFIER} = CONST;

export type OnboardingStart = {
    isUserFromPublicDomain: boolean;
    hasAccessiblePolicies: boolean;
    onboardingValuesParam?: Onboarding;
    onboardingValues?: Onboarding;
    /** Null is an answer that was taken back, and not the same as none. */
    currentOnboardingPurposeSelected?: OnboardingPurpose | null;
    currentOnboardingCompanySize?: OnboardingCompanySize | null;
    /** The step at which somebody was the last time. */
    onboardingInitialPath?: string;
};

const pathOf = (page: {route: string}) => `/${page.route}`;

/** The kind of sign-up page has answered some questions already. */
function takeAnswersOfSignUp(qualifier: Onboarding['signupQualifier']): void {
    if (qualifier === QUALIFIER.VSB || qualifier === QUALIFIER.SMB) {
        Korund.set(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED, CHOICE.MANAGE_TEAM);
    }
    if (qualifier === QUALIFIER.VSB) {
        Korund.set(KORUNDKEYS.ONBOARDING_COMPANY_SIZE, SIZE.MICRO);
    }
    if (qualifier === QUALIFIER.INDIVIDUAL) {
        Korund.set(KORUNDKEYS.ONBOARDING_CUSTOM_CHOICES, [CHOICE.PERSONAL_SPEND, CHOICE.EMPLOYER, CHOICE.CHAT_SPLIT]);
    }
}

export function getOnboardingInitialPath({
    isUserFromPublicDomain,
    hasAccessiblePolicies,
    onboardingValuesParam,
    onboardingValues,
    currentOnboardingPurposeSelected: purpose,
    currentOnboardingCompanySize: companySize,
    onboardingInitialPath: lastPath = '',
}: OnboardingStart): string {
    if (lastPath.includes(ROUTES.TEST_DRIVE_MODAL_ROOT.route)) {
        return pathOf(ROUTES.TEST_DRIVE_MODAL_ROOT);
    }
    const qualifier = (onboardingValuesParam ?? onboardingValues)?.signupQualifier;
    takeAnswersOfSignUp(qualifier);

    if (isUserFromPublicDomain && !onboardingValuesParam?.isMergeAccountStepCompleted) {
        return pathOf(ROUTES.ONBOARDING_WORK_EMAIL);
    }
    if (!isUserFromPublicDomain && hasAccessiblePolicies) {
        return lastPath || pathOf(ROUTES.ONBOARDING_PERSONAL_DETAILS);
    }
    if (qualifier === QUALIFIER.VSB) {
        return pathOf(ROUTES.ONBOARDING_ACCOUNTING);
    }
    if (qualifier === QUALIFIER.SMB) {
        return pathOf(ROUTES.ONBOARDING_EMPLOYEES);
    }
    if (parsePath(lastPath, linkingConfig.config)?.routes.at(-1)?.name !== NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR) {
        return pathOf(ROUTES.ONBOARDING_ROOT);
    }
    const isForTeam = purpose === CHOICE.MANAGE_TEAM;
    const isWrongSize = lastPath.includes(ROUTES.ONBOARDING_EMPLOYEES.route) && purpose !== null && !isForTeam;
    const isWrongAccounting = lastPath.includes(ROUTES.ONBOARDING_ACCOUNTING.route) && purpose !== null && (!isForTeam || companySize === null);
    return isWrongSize || isWrongAccounting ? pathOf(ROUTES.ONBOARDING_PURPOSE) : lastPath;
}

/** The pages of an older app may have had other addresses. */
function getStateOfPath(path: string): NavigationPartialState {
    try {
        const state = getAdaptedStateFromPath(path, linkingConfig.config, false);
        if (state.routes.some(({name}) => name === NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR || name === NAVIGATORS.TEST_DRIVE_MODAL_NAVIGATOR)) {
            return state;
        }
    } catch (error) {
        Log.hmmm('[Onboarding] The last step has no page any more', {error});
    }
    return getAdaptedStateFromPath(pathOf(ROUTES.ONBOARDING_PURPOSE), linkingConfig.config, false);
}

/** Lays the first steps over whatever is open. */
export function startOnboardingFlow(start: OnboardingStart): void {
    const currentRoute = navigationRef.getCurrentRoute();
    const target = getStateOfPath(getOnboardingInitialPath(start));
    const rootState = navigationRef.getRootState();
    if (!rootState || getFocusedRoute(target)?.name === currentRoute?.name) {
        return;
    }
    const names = new Set(rootState.routes.map(({name}) => name));
    const routes = [...rootState.routes, ...target.routes.filter(({name}) => !names.has(name))];
    navigationRef.resetRoot({...rootState, ...target, stale: true, index: routes.length - 1, routes} as Parameters<typeof navigationRef.resetRoot>[0]);
}
