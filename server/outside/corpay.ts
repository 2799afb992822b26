import {CONST} from '@/CONST';
import type {CorpayFormField, CorpayPicklist} from '@/types';
import type {OutsideSystem} from './system';

const NOT_EMPTY = {regEx: '^.{2,}$', errorMessage: 'Please enter at least two characters.'};
const SWIFT = {regEx: '^[A-Za-z]{6}[A-Za-z0-9]{2}([A-Za-z0-9]{3})?$', errorMessage: 'Please enter 8 or 11 letters and digits.'};

const field = (id: string, label: string, rule = NOT_EMPTY, isRequired = true): CorpayFormField => ({id, label, isRequired, validationRules: [rule]});

/** How the accounts of a country are numbered. Countries that are not named have no payments yet. */
const NUMBERS: Readonly<Record<string, CorpayFormField[]>> = {
    AU: [
        field('accountNumber', 'Account number', {regEx: '^\\d{4,10}$', errorMessage: 'Please enter 4 to 10 digits.'}),
        field('routingCode', 'BSB', {regEx: '^\\d{3}-?\\d{3}$', errorMessage: 'Please enter six digits.'}),
    ],
    CA: [
        field('accountNumber', 'Account number', {regEx: '^\\d{7,12}$', errorMessage: 'Please enter 7 to 12 digits.'}),
        field('routingCode', 'Institution and transit number', {regEx: '^\\d{8,9}$', errorMessage: 'Please enter 8 or 9 digits.'}),
    ],
    GB: [
        field('accountNumber', 'Account number', {regEx: '^\\d{8}$', errorMessage: 'Please enter eight digits.'}),
        field('routingCode', 'Sort code', {regEx: '^\\d{2}-?\\d{2}-?\\d{2}$', errorMessage: 'Please enter six digits.'}),
    ],
};

const IBAN = field('accountNumber', 'IBAN', {
    regEx: '^[A-Za-z]{2}\\d{2}[A-Za-z0-9 ]{11,34}$',
    errorMessage: 'Please enter an IBAN, such as DE89 3704 0044 0532 0130 00.',
});

const EURO_COUNTRIES: readonly string[] = [
    ...['AT', 'BE', 'CY', 'DE', 'EE', 'ES', 'FI', 'FR', 'GR', 'HR', 'IE', 'IT', 'LT', 'LU', 'LV', 'MT', 'NL', 'PT', 'SI', 'SK'],
    ...['CH', 'CZ', 'DK', 'HU', 'NO', 'PL', 'RO', 'SE'],
];

/** What the provider wants to know of an account there. Nothing for a country to which it pays nobody. */
export function findBankFields(countryISO: string): CorpayFormField[] | undefined {
    const numbers = Object.hasOwn(NUMBERS, countryISO) ? NUMBERS[countryISO] : EURO_COUNTRIES.includes(countryISO) ? [IBAN] : undefined;
    const countries = Object.entries(CONST.ALL_COUNTRIES).map(([code, text]) => ({id: code, code, text}));
    return (
        numbers && [
            ...numbers,
            field('swiftBicCode', 'SWIFT/BIC code', SWIFT),
            field('bankName', 'Bank name'),
            field('bankAddressLine1', "Bank's address"),
            field('bankCity', "Bank's city"),
            field('accountHolderName', "Account holder's name"),
            {...field('accountHolderCountry', "Account holder's country"), valueSet: countries},
            field('accountHolderAddress1', "Account holder's address"),
            field('accountHolderCity', "Account holder's city"),
            field('accountHolderPostal', "Account holder's postal code"),
        ]
    );
}

const list = (...names: string[]): CorpayPicklist => names.map((stringValue, index) => ({name: String(index + 1), stringValue}));

/** From which a company chooses what it is, and how much it pays. */
export const ONBOARDING_LISTS = {
    AnnualVolumeRange: list('Less than 100,000', '100,000 to 1,000,000', 'More than 1,000,000'),
    ApplicantType: list('Undefined', 'Corporation', 'Limited company', 'Partnership', 'Charity'),
    BusinessType: list('Undefined', 'Private', 'Public', 'Non-profit'),
    NatureOfBusiness: list('Design', 'Food and drink', 'Hospitality', 'Software', 'Trade', 'Transport'),
    TradeVolumeRange: list('Less than 1,000', '1,000 to 10,000', 'More than 10,000'),
};

/** Pays people in other currencies than the dollar. */
export const corpay: OutsideSystem<'refusedAccount'> = {name: 'corpay', troubles: ['refusedAccount']};
