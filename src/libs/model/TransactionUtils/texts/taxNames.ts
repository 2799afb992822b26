import {CONST} from '@/CONST';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Policy, TaxRate, Transaction} from '@/types';
import {getTaxCode} from '../facts/fields';
import {getDefaultTaxCode} from '../facts/taxes';

/** The workspace's tax rates by code, each with its name for lists: "VAT (20%) • Default". */
export function transformedTaxRates(policy: Maybe<Policy>, transaction?: Maybe<Transaction>): Record<string, TaxRate & {code: string; modifiedName: string}> {
    const defaultCode = transaction ? getDefaultTaxCode(policy, transaction) : policy?.taxRates?.defaultExternalID;
    return Object.fromEntries(
        Object.entries(policy?.taxRates?.taxes ?? {}).map(([code, rate]) => {
            const mark = code === defaultCode ? ` ${CONST.DOT_SEPARATOR} ${translateLocal('common.default')}` : '';
            return [code, {...rate, code, modifiedName: `${rate.name} (${toLocaleDecimal(rate.value)})${mark}`}];
        }),
    );
}

/** That of the default rate for an expense that has none of its own. */
export function getTaxName(policy: Maybe<Policy>, transaction: Maybe<Transaction>): string | undefined {
    return transformedTaxRates(policy, transaction)[getTaxCode(transaction) || (getDefaultTaxCode(policy, transaction) ?? '')]?.modifiedName;
}
