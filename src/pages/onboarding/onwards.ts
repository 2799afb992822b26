import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

const {SMB, VSB} = CONST.ONBOARDING_SIGNUP_QUALIFIERS;

/** What a step gets with its address. */
export type OnboardingStepProps = {route: {params?: {backTo?: string}}};

/** The first question that no sign-up page has answered yet. */
export function getRouteOfQuestions(backTo?: string): string {
    const qualifier = Korund.get(KORUNDKEYS.NVP_ONBOARDING)?.signupQualifier;
    if (qualifier === VSB) {
        return ROUTES.ONBOARDING_ACCOUNTING.getRoute(backTo);
    }
    return (qualifier === SMB ? ROUTES.ONBOARDING_EMPLOYEES : ROUTES.ONBOARDING_PURPOSE).getRoute(backTo);
}

export const goToQuestions = (backTo?: string) => Navigation.navigate(getRouteOfQuestions(backTo));

/** As they were typed here, or as the server knows them. */
export function readOwnNames(): {firstName: string; lastName: string} {
    const details = getCurrentUserPersonalDetails();
    const typed = Korund.get(KORUNDKEYS.FORMS.ONBOARDING_PERSONAL_DETAILS_FORM);
    return {firstName: details?.firstName || typed?.firstName || '', lastName: details?.lastName || typed?.lastName || ''};
}

/**
 * The workspace of these first steps. Who has made one already, on another device for instance, needs no second one. One with other people in it is
 * their company's, whoever looks after it or owns it by now.
 */
export function findOwnWorkspace(): Policy | undefined {
    const login = getCurrentUserEmail();
    const canGoOn = (policy: Policy | undefined): policy is Policy =>
        !!policy &&
        isPaidGroupPolicy(policy) &&
        isPolicyAdmin(policy, login) &&
        policy.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE &&
        !policy.errors;
    const remembered = getPolicy(Korund.get(KORUNDKEYS.ONBOARDING_POLICY_ID));
    return canGoOn(remembered)
        ? remembered
        : Object.values(getAllPolicies()).find((policy) => canGoOn(policy) && Object.keys(policy.employeeList ?? {}).join() === login);
}

/** What an earlier step has made already, for steps that need no workspace. */
export function readRememberedWorkspace(): {policyID?: string; adminsChatReportID?: string} {
    return {policyID: Korund.get(KORUNDKEYS.ONBOARDING_POLICY_ID), adminsChatReportID: Korund.get(KORUNDKEYS.ONBOARDING_ADMINS_CHAT_REPORT_ID)};
}
