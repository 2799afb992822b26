/*
 * Chooses a title, a text and a button label for one failed ownership check. The check's code
 * selects the case, and where a text needs figures or an address from the server, they are read
 * from the policy's errorFields.changeOwner under that same code. Those details can be missing, so
 * the cases that use them deal with the gaps themselves. The translate function comes from the
 * caller, so nothing here reads a language setting.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Maybe, Policy} from '@/types';

/**
 * These codes serve twice: as cases of the switch and as keys of the details.
 */
const {AMOUNT_OWED, DUPLICATE_SUBSCRIPTION, FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS, OWNER_OWES_AMOUNT, SUBSCRIPTION} = CONST.POLICY.OWNERSHIP_ERRORS;

/** What the server tells of some of the checks. */
type CheckDetails = {
    [OWNER_OWES_AMOUNT]?: {ownerEmail?: string; amount?: number; currency?: string};
    [SUBSCRIPTION]?: {ownerUserCount?: number; totalUserCount?: number};
    /**
     * Unlike the two above, this detail is a plain string and is put into the text as it stands.
     */
    [DUPLICATE_SUBSCRIPTION]?: string;
};

/** What stands in the way of a new owner, and the button that answers it. Empty for a check without words. */
export function getOwnershipChecksDisplayText(
    error: Maybe<string>,
    translate: Translate,
    policy: Maybe<Policy>,
    ownerLogin: string | undefined,
): {title: string; text: string; buttonText: string} {
    // The cast only informs the compiler; the shape isn't checked at run time. A policy without
    // such errors gives an empty object.
    const details = (policy?.errorFields?.changeOwner ?? {}) as CheckDetails;
    switch (error) {
        case AMOUNT_OWED:
            return {
                title: translate('workspace.changeOwner.amountOwedTitle'),
                text: translate('workspace.changeOwner.amountOwedText'),
                buttonText: translate('workspace.changeOwner.amountOwedButtonText'),
            };
        case OWNER_OWES_AMOUNT: {
            // Only the address gets a default here; a missing amount or currency reaches
            // convertToDisplayString as undefined.
            const {ownerEmail: email = '', amount, currency} = details[OWNER_OWES_AMOUNT] ?? {};
            return {
                title: translate('workspace.changeOwner.ownerOwesAmountTitle'),
                text: translate('workspace.changeOwner.ownerOwesAmountText', {email, amount: convertToDisplayString(amount, currency)}),
                buttonText: translate('workspace.changeOwner.ownerOwesAmountButtonText'),
            };
        }
        case SUBSCRIPTION: {
            // Without details both counts are 0.
            const {ownerUserCount = 0, totalUserCount = 0} = details[SUBSCRIPTION] ?? {};
            return {
                title: translate('workspace.changeOwner.subscriptionTitle'),
                text: translate('workspace.changeOwner.subscriptionText', ownerUserCount, totalUserCount),
                buttonText: translate('workspace.changeOwner.subscriptionButtonText'),
            };
        }
        case DUPLICATE_SUBSCRIPTION:
            return {
                title: translate('workspace.changeOwner.duplicateSubscriptionTitle'),
                text: translate('workspace.changeOwner.duplicateSubscriptionText', details[DUPLICATE_SUBSCRIPTION] ?? '', policy?.name ?? ''),
                buttonText: translate('workspace.changeOwner.duplicateSubscriptionButtonText'),
            };
        case HAS_FAILED_SETTLEMENTS:
            // This case draws on no stored details: the login is the caller's, or empty.
            return {
                title: translate('workspace.changeOwner.hasFailedSettlementsTitle'),
                text: translate('workspace.changeOwner.hasFailedSettlementsText', ownerLogin ?? ''),
                buttonText: translate('workspace.changeOwner.hasFailedSettlementsButtonText'),
            };
        case FAILED_TO_CLEAR_BALANCE:
            return {
                title: translate('workspace.changeOwner.failedToClearBalanceTitle'),
                text: translate('workspace.changeOwner.failedToClearBalanceText'),
                buttonText: translate('workspace.changeOwner.failedToClearBalanceButtonText'),
            };
        default:
            // An undefined, null or unrecognised code ends here, so callers can read the three
            // fields without a check.
            return {title: '', text: '', buttonText: ''};
    }
}
