import {isValidAddress, isValidZipCode} from './addresses';
import {isValidSSNLastFour} from './codes';
import {isValidDate, meetsMaximumAgeRequirement, meetsMinimumAgeRequirement} from './dates';
import {isRequiredFulfilled} from './required';

const IDENTITY_FIELDS = ['firstName', 'lastName', 'street', 'city', 'zipCode', 'state', 'ssnLast4', 'dob'] as const;

type IdentityField = (typeof IDENTITY_FIELDS)[number];
export type Identity = Readonly<Partial<Record<IdentityField, string>>>;

/** The fields about a person that a bank would not accept. `dobAge` stands for somebody too young. */
export function validateIdentity(identity: Identity): Partial<Record<IdentityField | 'dobAge', true>> {
    const {street = '', zipCode = '', dob = '', ssnLast4 = ''} = identity;
    const isReadable = isValidDate(dob) && meetsMaximumAgeRequirement(dob);
    const isWrong = {
        street: !isValidAddress(street),
        zipCode: !isValidZipCode(zipCode),
        dob: !isReadable,
        dobAge: isReadable && !meetsMinimumAgeRequirement(dob),
        ssnLast4: !isValidSSNLastFour(ssnLast4),
    };
    const wrongFields = Object.entries(isWrong).flatMap(([field, wrong]) => (wrong ? [field] : []));
    const missingFields = IDENTITY_FIELDS.filter((field) => !isRequiredFulfilled(identity[field]));
    return Object.fromEntries([...missingFields, ...wrongFields].map((field) => [field, true]));
}
