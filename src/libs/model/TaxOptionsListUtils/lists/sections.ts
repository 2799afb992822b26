/*
 * Turns the tax rates of a workspace into sections of rows for a picker. getTaxRatesSection splits
 * the rates into chosen and remaining ones, then picks a layout by search text and list length.
 * Each layout goes through buildSection and getTaxRatesOptions, which make the rows.
 */
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {transformedTaxRates} from '@/libs/model/TransactionUtils/texts/taxNames';
import type {Maybe, PendingAction, Policy, TaxRate, Transaction} from '@/types';

export type DisplayTaxRate = Pick<TaxRate, 'isDisabled' | 'pendingAction'> & {code: string; modifiedName: string; isSelected?: boolean};

export type TaxRateRow = {
    code: string;
    text: string;
    keyForList: string;
    searchText: string;
    tooltipText: string;
    isDisabled: boolean;
    isSelected: boolean;
    pendingAction?: PendingAction | null;
};

/** `shouldShow` is about the title. */
export type TaxRateSection = {title: string; shouldShow: boolean; data: TaxRateRow[]};

type TaxRateQuery = {
    policy: Maybe<Policy>;
    localeCompare: (first: string, second: string) => number;
    searchValue?: string;
    selectedOptions?: readonly DisplayTaxRate[];
    /** Decides which rate is called the default. */
    transaction?: Maybe<Transaction>;
};

/**
 * The displayed name serves as text, key and search text alike, so two rates with the same
 * displayed name would share a key. A rate that is being deleted is disabled even if it isn't
 * marked so itself.
 */
export function getTaxRatesOptions(rates: readonly DisplayTaxRate[]): TaxRateRow[] {
    return rates.map(({code, modifiedName: text, isDisabled, isSelected = false, pendingAction}) => ({
        code,
        text,
        keyForList: text,
        searchText: text,
        tooltipText: text,
        isSelected,
        pendingAction,
        isDisabled: !!isDisabled || pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
    }));
}

const buildSection = (shouldShow: boolean, rates: readonly DisplayTaxRate[]): TaxRateSection => ({title: '', shouldShow, data: getTaxRatesOptions(rates)});

/** The chosen rates first, then the other enabled ones by name. */
export function getTaxRatesSection({policy, localeCompare, searchValue = '', selectedOptions = [], transaction}: TaxRateQuery): TaxRateSection[] {
    // Sorting goes by the bare name, so the percentage and the default mark in the displayed name
    // have no influence on the order.
    const enabled = Object.values(transformedTaxRates(policy, transaction))
        .filter(({isDisabled}) => !isDisabled)
        .sort((first, second) => localeCompare(first.name, second.name));
    // Rates are matched by displayed name and not by code. Both sides must therefore carry the
    // name in the same form, including the default mark.
    const isAmong = (rates: readonly DisplayTaxRate[], rate: DisplayTaxRate) => rates.some(({modifiedName}) => modifiedName === rate.modifiedName);
    // A chosen rate that is no longer enabled stays visible but disabled. With "Old" chosen and
    // "Sales" and "VAT" enabled, the list is Old (disabled), Sales, VAT.
    const selected = selectedOptions.map((rate) => ({...rate, isSelected: true, isDisabled: !isAmong(enabled, rate)}));
    const remaining = enabled.filter((rate) => !isAmong(selected, rate));

    // With no enabled rate left, the chosen ones are shown whatever was typed, since this comes
    // before the search.
    if (enabled.length === 0 && selected.length > 0) {
        return [buildSection(false, selected)];
    }
    if (searchValue) {
        return [
            buildSection(
                true,
                tokenizedSearch([...selected, ...remaining], searchValue, ({modifiedName}) => [modifiedName]),
            ),
        ];
    }
    // A short list needs no division into sections. This branch also covers the case of no rates
    // at all and then returns one section without rows.
    if (enabled.length < CONST.STANDARD_LIST_ITEM_LIMIT) {
        return [buildSection(false, [...selected, ...remaining])];
    }
    // In a long list the chosen rates stand apart, and a group without rates is dropped, so no
    // empty section appears.
    return [selected, remaining].filter((rates) => rates.length > 0).map((rates) => buildSection(true, rates));
}
