import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {completeOnboarding} from '@/libs/actions/Report/completeOnboarding';
import {getOnboardingMessages} from '@/libs/model/OnboardingUtils';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import type {IntroSelected, LastPaymentMethods, Maybe, ValueOf} from '@/types';

const {ONBOARDING_CHOICES, ONBOARDING_INVITE_TYPES} = CONST;
const {LAST_USED} = CONST.LAST_PAYMENT_METHOD;

/** Somebody who came through a request or an invoice has shown with their first payment what they use the app for. */
export function completePaymentOnboarding(
    paymentSelected: ValueOf<typeof CONST.IOU.PAYMENT_SELECTED>,
    introSelected: Maybe<IntroSelected>,
    adminsChatReportID?: string,
    onboardingPolicyID?: string,
): void {
    if (!introSelected?.choice || !introSelected.inviteType || introSelected.isInviteOnboardingComplete) {
        return;
    }
    const {choice, inviteType} = introSelected;
    const isBusiness = paymentSelected === CONST.IOU.PAYMENT_SELECTED.BBA;
    const leadsTeam = isBusiness && inviteType === ONBOARDING_INVITE_TYPES.IOU;
    const isPrivate = !isBusiness && inviteType === ONBOARDING_INVITE_TYPES.INVOICE;
    const engagementChoice = leadsTeam ? ONBOARDING_CHOICES.MANAGE_TEAM : isPrivate ? ONBOARDING_CHOICES.CHAT_SPLIT : choice;
    const {firstName, lastName} = getCurrentUserPersonalDetails() ?? {};
    completeOnboarding({
        engagementChoice,
        onboardingMessage: getOnboardingMessages().onboardingMessages[engagementChoice],
        firstName,
        lastName,
        adminsChatReportID,
        onboardingPolicyID,
        paymentSelected,
        wasInvited: true,
        shouldSkipTestDriveModal: true,
    });
}

/** Remembers on this device how reports of a workspace are paid. The first way that was ever used stays the one to fall back on. */
export function savePreferredPaymentMethod(
    policyID: string | undefined,
    name: string,
    reportKind?: ValueOf<typeof CONST.LAST_PAYMENT_METHOD>,
    earlier?: Maybe<LastPaymentMethods[string]>,
    bankAccountID?: number,
): void {
    if (!policyID) {
        return;
    }
    const lastUsed = typeof earlier === 'string' ? earlier : earlier?.[LAST_USED];
    const lastUsedName = (typeof lastUsed === 'string' ? lastUsed : lastUsed?.name) || name;
    Korund.merge(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD, {
        [policyID]: reportKind ? {[reportKind]: {name, bankAccountID: bankAccountID ?? null}, [LAST_USED]: {name: lastUsedName}} : name,
    });
}
