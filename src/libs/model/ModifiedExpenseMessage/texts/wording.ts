/*
 * Supplies the wording for changes to an expense. Ordinary fields are appended one by one to lists
 * that the caller owns, and each finished list is then joined behind its verb. Distance requests
 * take another path and get one sentence that names either the distance or the rate as what
 * changed.
 */
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {IntlStore, type Translate} from '@/languages';
import {Log} from '@/libs/base/Log';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {formatList} from '@/libs/text/Localize';

const {PARTIAL_TRANSACTION_MERCHANT} = CONST.TRANSACTION;

/** The marks of languages whose other texts have them too. */
const QUOTATION_MARKS: Readonly<Record<string, readonly [string, string]>> = {
    [CONST.LOCALES.DE]: ['„', '“'],
    [CONST.LOCALES.FR]: ['« ', ' »'],
    [CONST.LOCALES.PL]: ['„', '”'],
};

function quoteValue(value: string): string {
    // The locale is read from the store at each call, and one without an entry gets straight
    // double quotes. The French marks bring their own inner spaces, so nothing is added around the
    // value.
    const [open, close] = QUOTATION_MARKS[IntlStore.getCurrentLocale() ?? ''] ?? ['"', '"'];
    return open + value + close;
}

/** Adds the words for one field to the list of what was set, removed or changed. */
export function buildMessageFragmentForValue(
    translate: Translate,
    newValue: string,
    oldValue: string,
    fieldName: string,
    isInQuotes: boolean,
    setFragments: string[],
    removalFragments: string[],
    changeFragments: string[],
    shouldConvertToLowercase = true,
): void {
    const quote = (value: string) => (isInQuotes ? quoteValue(value) : value);
    // An old category that counts as missing is shown in lowercase and without quotation marks, so
    // that it doesn't look like the name of a real category.
    const hadNoCategory = fieldName.toLowerCase().includes(translate('common.category').toLowerCase()) && isCategoryMissing(oldValue);
    const valueName = shouldConvertToLowercase ? fieldName.toLowerCase() : fieldName;
    const newValueToDisplay = quote(newValue);
    const oldValueToDisplay = hadNoCategory ? oldValue.toLowerCase() : quote(oldValue);
    // The old value is tested first, so a field without one counts as set. The placeholder
    // merchant counts as no value: going from it to "Cafe" is set, and going from "Cafe" to it is
    // removed.
    if (!oldValue || (fieldName === translate('common.merchant') && oldValue === PARTIAL_TRANSACTION_MERCHANT)) {
        setFragments.push(translate('iou.setTheRequest', {valueName, newValueToDisplay}));
    } else if (!newValue || newValue === PARTIAL_TRANSACTION_MERCHANT) {
        removalFragments.push(translate('iou.removedTheRequest', {valueName, oldValueToDisplay}));
    } else {
        changeFragments.push(translate('iou.updatedTheRequest', {valueName, newValueToDisplay, oldValueToDisplay}));
    }
}

/** "changed a, b, and c" */
export function getMessageLine(prefix: string, fragments: readonly string[]): string {
    // An empty list gives an empty text, so the verb never stands alone.
    return fragments.length > 0 ? joinTexts(prefix, formatList(fragments)) : '';
}

/** The merchant of a trip is its distance, an "@" and its rate. */
function findChangedField(newMerchant: string, oldMerchant: string): 'distance' | 'rate' {
    // Both merchants must match the pattern before they are split, because the parts can only be
    // compared when each side has a distance and a rate.
    if (![newMerchant, oldMerchant].every((merchant) => CONST.REGEX.DISTANCE_MERCHANT.test(merchant))) {
        Log.hmmm("Distance request merchant doesn't match Nuvo format. Defaulting to showing as distance changed.", {newMerchant, oldMerchant});
        return 'distance';
    }
    const split = (merchant: string) => merchant.split('@').map((part) => part.trim());
    const [newDistance, newRate] = split(newMerchant);
    const [oldDistance, oldRate] = split(oldMerchant);
    // With "10 mi" on both sides and two different rates the answer is the rate. If the distance
    // differs, alone or together with the rate, the answer is the distance.
    return newDistance === oldDistance && newRate !== oldRate ? 'rate' : 'distance';
}

export function getForDistanceRequest(
    translate: Translate,
    newMerchant: string,
    oldMerchant: string,
    newAmountToDisplay: string,
    oldAmountToDisplay: string,
): string {
    const translatedChangedField = translate(`common.${findChangedField(newMerchant, oldMerchant)}`).toLowerCase();
    const now = {translatedChangedField, newMerchant, newAmountToDisplay};
    // Without a real earlier merchant there is nothing to compare with, so the sentence leaves out
    // the old merchant and the old amount.
    const isFirst = !oldMerchant || oldMerchant === PARTIAL_TRANSACTION_MERCHANT;
    return isFirst ? translate('iou.setTheDistanceMerchant', now) : translate('iou.updatedTheDistanceMerchant', {...now, oldMerchant, oldAmountToDisplay});
}

/** The sign of a tax amount depends on the kind of report that holds the expense. */
export function getTaxAmountAbsValue(taxAmount: number | null | undefined): number {
    // Both -150 and 150 give 150, so a change of sign alone leaves equal texts and is not
    // reported. An absent amount counts as 0.
    return Math.abs(taxAmount ?? 0);
}
