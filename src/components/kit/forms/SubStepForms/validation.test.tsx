/*
 * Checks the name and address rules by calling the validators directly, and the yes or no question
 * by rendering and clicking it. Expected messages mostly come from the same translate function the
 * validators get, so the tests pin which message appears and not its wording. The limits are read
 * from CONST and move along with it.
 */
import {fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {translateLocal as translate} from '@/libs/text/Localize';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {validateAddress, validateFullName} from './validation';
import {YesNoStep} from './YesNoStep';

const {MAX_LENGTH} = CONST.LEGAL_NAME;
const [RESERVED] = CONST.DISPLAY_NAME.RESERVED_NAMES;

// Texts must be loaded before anything is translated. Jest builds the tables below before this
// hook runs, which is why their messages are wrapped in functions.
beforeAll(() => IntlStore.load('en'));

// A name of exactly MAX_LENGTH passes and one character more fails. The last row breaks two rules,
// reserved word and length, and shows that the reserved word is reported first.
test.each<[string, () => string | undefined]>([
    ['', () => translate('common.error.fieldRequired')],
    ['Am4ra', () => translate('privatePersonalDetails.error.hasInvalidCharacter')],
    ['a'.repeat(MAX_LENGTH), () => undefined],
    ['a'.repeat(MAX_LENGTH + 1), () => translate('common.error.characterLimitExceedCounter', MAX_LENGTH + 1, MAX_LENGTH)],
    [`${RESERVED} ${'a'.repeat(MAX_LENGTH)}`, () => translate('personalDetails.error.containsReservedWord')],
])('the legal name "%s"', (name, getMessage) => {
    expect(validateFullName({name}, ['name'], ['name'], translate).name).toBe(getMessage());
});

// The same code SW1A 1AA fails under the domestic rule and passes under the international one.
// With the format check off, even a question mark passes.
test.each([
    ['97201', {}, true],
    ['SW1A 1AA', {}, false],
    ['SW1A 1AA', {isInternational: true}, true],
    ['?', {shouldValidateZipCodeFormat: false}, true],
])('the postal code "%s" with %j passes: %s', (zip, switches, isValid) => {
    const rules = {street: 'street', state: 'state', zipCode: 'zip', shouldValidateZipCodeFormat: true, isInternational: false, ...switches};
    // The empty street shows that one call reports several fields. toEqual treats an undefined
    // property like an absent one, so a valid code needs no zip key in the result.
    expect(validateAddress({street: '', zip}, ['street', 'zip'], rules, translate)).toEqual({
        street: translate('common.error.fieldRequired'),
        zip: isValid ? undefined : translate('bankAccount.error.zipCode'),
    });
});

// The state is never among the values, so whether it is reported depends on the country alone.
test.each([
    ['US', true],
    ['DE', true],
    ['SG', false],
    ['', true],
])('an address in "%s" needs a state: %s', (country, isNeeded) => {
    const inputs = {street: 'street', state: 'state', zipCode: 'zip', country: 'country'};
    const rules = {...inputs, shouldValidateZipCodeFormat: true, isInternational: true};
    const errors = validateAddress({street: '1 Mill Lane', zip: '10115', country}, ['street', 'state', 'zip'], rules, translate);
    expect(errors).toEqual(isNeeded ? {state: translate('common.error.fieldRequired')} : {});
});

// The first click must raise the alert without calling back. After that, No has to arrive as
// false, a value that a plain truth test would mistake for a missing answer.
test('nobody answers a question by pressing on', async () => {
    await startTestApp();
    const answer = jest.fn();
    await renderInApp(<YesNoStep title="Do you own the company?" onSelectedValue={answer} />);
    fireEvent.click(screen.getByRole('button', {name: 'Confirm'}));
    expect([screen.getByRole('alert').textContent, answer.mock.calls]).toEqual(['Please choose an answer.', []]);
    fireEvent.click(screen.getByRole('radio', {name: 'No'}));
    fireEvent.click(screen.getByRole('button', {name: 'Confirm'}));
    expect(answer.mock.calls).toEqual([[false]]);
});
