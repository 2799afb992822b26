/*
 * Checks what is typed into the forms for a tax rate and prepares the code and value made from it.
 * Each validator returns an object keyed by the form's field, which is empty when nothing is
 * wrong. Name and code share findTextError for length and duplicates, and both add the error for a
 * required field.
 */
import {CONST} from '@/CONST';
import {translateLocal} from '@/libs/text/Localize';
import {getFieldRequiredErrors, isExistingTaxCode, isExistingTaxName, isValidPercentage} from '@/libs/text/ValidationUtils';
import type {Maybe, Policy, TaxRates} from '@/types';
import {WorkspaceTaxCodeFormInputIDs, WorkspaceTaxFormInputIDs} from '@/types/form';

const {NAME, VALUE} = WorkspaceTaxFormInputIDs;
const {TAX_CODE} = WorkspaceTaxCodeFormInputIDs;
const MAX_LENGTH = CONST.TAX_RATES.NAME_MAX_LENGTH;

/**
 * "Sales tax" becomes "id_SALES_TAX".
 */
const covertTaxNameToID = (name: string) => `id_${name.toUpperCase().replaceAll(' ', '_')}`;

/** A code for a new rate that no other one has. */
export function getNextTaxCode(name: string, taxes?: TaxRates): string {
    // The number is added to the name, not to the last code tried, so suffixes don't pile up: if
    // id_SALES_TAX is taken, id_SALES_TAX_1 comes next, then id_SALES_TAX_2.
    let code = covertTaxNameToID(name);
    for (let count = 1; isExistingTaxCode(code, taxes); count++) {
        code = covertTaxNameToID(`${name}_${count}`);
    }
    return code;
}

export function getTaxValueWithPercentage(value: string): string {
    // A decimal comma becomes a point: "7,5" gives "7.5%". The value must come without a percent
    // sign.
    return `${value.replace(',', '.')}%`;
}

function findTextError(text: string, isTaken: boolean, takenError: 'taxCodeAlreadyExists' | 'taxRateAlreadyExists'): string | undefined {
    // Length goes first, so a text that is both too long and taken reports its length. Exactly
    // MAX_LENGTH characters still pass.
    if (text.length > MAX_LENGTH) {
        return translateLocal('common.error.characterLimitExceedCounter', text.length, MAX_LENGTH);
    }
    return isTaken ? translateLocal(`workspace.taxes.error.${takenError}`) : undefined;
}

/** @param ownName of the rate that is being changed, which it may keep */
export function validateTaxName(policy: Maybe<Policy>, {name = ''}: {name?: string}, ownName?: string): Partial<Record<typeof NAME, string>> {
    const isTaken = name !== ownName && isExistingTaxName(name, policy?.taxRates?.taxes);
    const error = findTextError(name, isTaken, 'taxRateAlreadyExists');
    // Spread last, so an error about the text replaces one about the required field.
    return {...getFieldRequiredErrors({[NAME]: name}, [NAME]), ...(error && {[NAME]: error})};
}

/** @param ownCode of the rate that is being changed, which it may keep */
export function validateTaxCode(policy: Maybe<Policy>, {taxCode = ''}: {taxCode?: string}, ownCode?: string): Partial<Record<typeof TAX_CODE, string>> {
    const isTaken = taxCode !== ownCode && isExistingTaxCode(taxCode, policy?.taxRates?.taxes);
    const error = findTextError(taxCode, isTaken, 'taxCodeAlreadyExists');
    return {...getFieldRequiredErrors({[TAX_CODE]: taxCode}, [TAX_CODE]), ...(error && {[TAX_CODE]: error})};
}

export function validateTaxValue({value = ''}: {value?: string}): Partial<Record<typeof VALUE, string>> {
    return isValidPercentage(value) ? {} : {[VALUE]: translateLocal('workspace.taxes.error.valuePercentageRange')};
}
