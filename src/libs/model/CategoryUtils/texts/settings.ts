/*
 * Builds translated texts for category settings: a tax rate with its default marker, and the
 * amount above which receipts are required. Each picks its translation key by comparing the given
 * value with the workspace's own settings.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {convertToShortDisplayString} from '@/libs/text/CurrencyUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import type {Maybe, Policy, PolicyTaxRates, TaxRate} from '@/types';

export function formatDefaultTaxRateText(translate: Translate, taxCode: string, taxRate: Pick<TaxRate, 'name' | 'value'>, taxRates?: PolicyTaxRates): string {
    const parts = [taxRate.name, toLocaleDecimal(taxRate.value)];
    const isForeignDefault = taxCode === taxRates?.foreignTaxDefault;
    // A code that is both defaults gets the one word 'common.default' instead of two markers, and
    // a code that is neither shows just name and value.
    if (taxCode === taxRates?.defaultExternalID) {
        parts.push(translate(isForeignDefault ? 'common.default' : 'workspace.taxes.workspaceDefault'));
    } else if (isForeignDefault) {
        parts.push(translate('workspace.taxes.foreignDefault'));
    }
    return parts.join(` ${CONST.DOT_SEPARATOR} `);
}

export function formatRequireReceiptsOverText(translate: Translate, policy: Maybe<Policy>, maxAmountNoReceipt?: number | null): string {
    // Zero needs its own test, because undefined and null must reach the workspace's default
    // below.
    if (maxAmountNoReceipt === 0) {
        return translate('workspace.rules.categoryRules.requireReceiptsOverList.always');
    }
    if (maxAmountNoReceipt === CONST.DISABLED_MAX_EXPENSE_VALUE) {
        return translate('workspace.rules.categoryRules.requireReceiptsOverList.never');
    }
    // The disabled value would otherwise appear as an amount.
    const threshold = policy?.maxExpenseAmountNoReceipt === CONST.DISABLED_MAX_EXPENSE_VALUE ? 0 : policy?.maxExpenseAmountNoReceipt;
    return translate('workspace.rules.categoryRules.requireReceiptsOverList.default', convertToShortDisplayString(threshold, policy?.outputCurrency));
}
