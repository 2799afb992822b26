/*
 * Turns the stored value of a filter into the words shown for it, choosing the source by the
 * filter's key: personal details, cards, feeds, reports, workspaces or translations. A lookup that
 * finds nothing yields an empty result, and the exported function then falls back to the stored
 * value, so unknown IDs stay visible.
 */
import {CONST} from '@/CONST';
import {getAllCards} from '@/libs/model/CardUtils/relations/lookups';
import {getCardFeedsForDisplay} from '@/libs/model/CardUtils/texts/feedsForDisplay';
import {getCardDescription} from '@/libs/model/CardUtils/texts/names';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {getAllTaxRates} from '@/libs/model/PolicyUtils/facts/selection';
import {getCleanedTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getReportName} from '@/libs/model/ReportUtils/texts/reportName';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfPolicy} from '@/libs/records/reports';
import {convertToFrontendAmountAsInteger} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import {getUserFriendlyValue, isAmountFilterKey, isPeopleFilterKey} from '../facts/keys';

const {SYNTAX_FILTER_KEYS: FILTER, ME, CATEGORY_EMPTY_VALUE, TAG_EMPTY_VALUE} = CONST.SEARCH;

/** A workspace that the user has left is still known by the name in its reports. */
export function getPolicyNameWithFallback(policyID: string): string {
    // Reports are searched only when the workspace has no name of its own. An empty name counts as
    // missing at each step, and the ID comes last.
    const report = getPolicy(policyID)?.name ? undefined : getReportsOfPolicy(policyID).find(({policyName, oldPolicyName}) => policyName || oldPolicyName);
    return getPolicy(policyID)?.name || report?.policyName || report?.oldPolicyName || policyID;
}

/**
 * Undefined and an empty string both mean that no name is known; the caller treats them alike.
 */
function findName(key: string, value: string): string | undefined {
    if (isPeopleFilterKey(key)) {
        // The current user is tested first, so their own ID shows as the `ME` keyword and not as
        // their name.
        return value === String(getCurrentUserAccountID()) ? ME : getDisplayNameOrDefault(getPersonalDetail(value), '', false);
    }
    if (isAmountFilterKey(key)) {
        // Only whole numbers of up to 14 digits are converted, which a JavaScript number holds
        // exactly. Something like "12.5" fails the pattern and shows unchanged.
        return /^-?\d{1,14}$/.test(value) ? String(convertToFrontendAmountAsInteger(Number(value))) : undefined;
    }
    switch (key) {
        case FILTER.CARD_ID:
            return getCardDescription(getAllCards()[value]);
        case FILTER.FEED:
            return Object.values(getCardFeedsForDisplay()).find(({id}) => id === value)?.name;
        case FILTER.IN: {
            const report = getReport(value);
            return report && getReportName(report);
        }
        case FILTER.CATEGORY:
            // Only the marker for an empty category has a translation; other categories are
            // already names.
            return value === CATEGORY_EMPTY_VALUE ? translateLocal('search.noCategory') : undefined;
        case FILTER.TAG:
            return value === TAG_EMPTY_VALUE ? translateLocal('search.noTag') : getCleanedTagName(value);
        case FILTER.TAX_RATE:
            // Several IDs can share a rate name, so `vat1` and `vat2` may both show the same text.
            return Object.entries(getAllTaxRates(getAllPolicies())).find(([, ids]) => ids.includes(value))?.[0];
        case FILTER.POLICY_ID:
            return getPolicyNameWithFallback(value);
        default:
            return getUserFriendlyValue(value, key);
    }
}

/** A stored value as people know it. One that the device knows no name for shows as it is. */
export function getFilterDisplayValue(key: string, value: string): string {
    // The search field has one line
    return findName(key, value)?.replace(/[\r\n]+/g, ' ') || value;
}
