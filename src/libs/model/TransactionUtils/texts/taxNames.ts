import {CONST} from '@/CONST';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Policy, TaxRate, Transaction} from '@/types';
import {getTaxCode} from '../facts/fields';
import {getDefaultTaxCode} from '../facts/taxes';

function nameRate({name, value}: Pick<TaxRate, 'name' | 'value'>, isDefault: boolean): string {
    const mark = isDefault ? ` ${CONST.DOT_SEPARATOR} ${translateLocal('common.default')}` : '';
    return `${name} (${toLocaleDecimal(value)})${mark}`;
}

/** The workspace's tax rates by code, each with its name for lists: "VAT (20%) • Default". */
export function transformedTaxRates(policy: Maybe<Policy>, transaction?: Maybe<Transaction>): Record<string, TaxRate & {code: string; modifiedName: string}> {
    const defaultCode = transaction ? getDefaultTaxCode(policy, transaction) : policy?.taxRates?.defaultExternalID;
    return Object.fromEntries(
        Object.entries(policy?.taxRates?.taxes ?? {}).map(([code, rate]) => [code, {...rate, code, modifiedName: nameRate(rate, code === defaultCode)}]),
    );
}

/** That of the default rate for an expense that has none of its own. A rate of its own has the value by which its tax was worked out. */
export function getTaxName(policy: Maybe<Policy>, transaction: Maybe<Transaction>): string | undefined {
    const defaultCode = getDefaultTaxCode(policy, transaction);
    const ownCode = getTaxCode(transaction);
    const code = ownCode || (defaultCode ?? '');
    const rate = policy?.taxRates?.taxes?.[code];
    const name = rate?.name ?? (ownCode ? transaction?.taxName : undefined);
    const value = (ownCode ? transaction?.taxValue : undefined) ?? rate?.value;
    return name && value ? nameRate({name, value}, code === defaultCode) : undefined;
}
