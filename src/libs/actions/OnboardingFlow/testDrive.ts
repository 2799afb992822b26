import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import type {IntroSelected, Maybe} from '@/types';

const {MANAGE_TEAM, SUBMIT, TEST_DRIVE_RECEIVER, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;
const CHOICES_WITH_DEMO: ReadonlyArray<IntroSelected['choice']> = [MANAGE_TEAM, TEST_DRIVE_RECEIVER, TRACK_WORKSPACE];

const isInvitedToSubmit = (intro: Maybe<IntroSelected>) => intro?.choice === SUBMIT && intro.inviteType === CONST.ONBOARDING_INVITE_TYPES.WORKSPACE;

/** People of a workspace are shown the app; others can show it to their boss. */
export function startTestDrive(introSelected: Maybe<IntroSelected>, isPaidPolicyAdmin: boolean, isInPaidPolicy: boolean): void {
    const isForDemo = isPaidPolicyAdmin || isInPaidPolicy || CHOICES_WITH_DEMO.includes(introSelected?.choice) || isInvitedToSubmit(introSelected);
    runAfterInteractions(() => Navigation.navigate(isForDemo ? ROUTES.TEST_DRIVE_DEMO_ROOT : ROUTES.TEST_DRIVE_MODAL_ROOT.route));
}

/** Starts the test drive of the one who is signed in. */
export function startOwnTestDrive(): void {
    const login = getCurrentUserEmail();
    const paidPolicies = Object.values(getAllPolicies()).filter(isPaidGroupPolicy);
    startTestDrive(
        Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED),
        paidPolicies.some((policy) => isPolicyAdmin(policy, login)),
        paidPolicies.length > 0,
    );
}

export function getTestDriveURL(isNarrow: boolean, introSelected: Maybe<IntroSelected>, isAdmin: boolean): string {
    const isForEmployee = introSelected ? isInvitedToSubmit(introSelected) : !isAdmin;
    const isTracking = introSelected?.choice === TRACK_WORKSPACE;
    const tour = isForEmployee ? 'EMPLOYEE_TOUR' : isTracking ? 'TRACK_WORKSPACE_TOUR' : 'ADMIN_TOUR';
    return CONST.STORYLANE[`${tour}${isNarrow ? '_MOBILE' : ''}` as const];
}

/** Why nobody can be shown the app at an address. */
export class AccountExistsError extends Error {
    readonly translationKey: PlainTranslationKey;

    constructor(accountExists?: unknown) {
        super('The recipient of the test drive could not be verified');
        this.translationKey = accountExists === undefined ? 'common.unstableInternetConnection' : 'testDrive.modal.employee.error';
    }
}

/** Rejects for anybody who has an account already, or when that isn't known. */
export async function verifyTestDriveRecipient(email: string): Promise<void> {
    const {accountExists} = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.VERIFY_TEST_DRIVE_RECIPIENT, {email});
    if (accountExists !== false) {
        throw new AccountExistsError(accountExists);
    }
}
