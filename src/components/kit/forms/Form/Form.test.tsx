/*
 * Tests a form as a user meets it: fields are typed into, left and submitted, and the checks read
 * what is on the screen and what `onSubmit` was given. Many tests open `NameForm`, whose first
 * name is filled by a default and whose last name starts empty, so that the last name decides
 * whether the form may be sent. Tests about drafts put them into Korund under `DRAFT` before the
 * form opens, or let a first form leave one for a second.
 */
import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react';
import {CONST} from '@/CONST';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {SingleFieldStep} from '@/components/kit/forms/SubStepForms';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setErrorFields} from '@/libs/actions/FormActions';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {settle} from '../../../../../tests/setup/settle';
import {FormProvider, InputWrapper, modifyRoomName} from '.';

const FORM = KORUNDKEYS.FORMS.DISPLAY_NAME_FORM;
const DRAFT = KORUNDKEYS.FORMS.DISPLAY_NAME_FORM_DRAFT;

const onSubmit = jest.fn();

/**
 * `props` let a test hold back submitting; the rest is fixed. Only the first name asks to be saved
 * as a draft, which the tests about drafts rely on.
 */
function NameForm(props: {isLoading?: boolean; isSubmitDisabled?: boolean}) {
    return (
        <FormProvider
            formID={FORM}
            {...props}
            submitButtonText="Save"
            validate={({firstName, lastName}) => ({
                ...(!firstName && {firstName: 'First name, please'}),
                ...(!lastName && {lastName: 'Last name, please'}),
            })}
            onSubmit={onSubmit}
        >
            <InputWrapper InputComponent={TextInput} inputID="firstName" label="First name" defaultValue="Ada" shouldSaveDraft />
            <InputWrapper InputComponent={TextInput} inputID="lastName" label="Last name" />
        </FormProvider>
    );
}

const openForm = (form = <NameForm />) => renderInApp(form);
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
/**
 * Replaces the whole text in one change event, not key by key.
 */
const type = (label: string, text: string) => fireEvent.change(field(label), {target: {value: text}});
const pressSave = () => fireEvent.click(screen.getByRole('button', {name: 'Save'}));

// The form of the test before is unmounted first, so that it does not react to the app starting
// again.
beforeEach(async () => {
    cleanup();
    onSubmit.mockClear();
    await startTestApp();
});

test('fields that were passed over are checked on submit, and the first mistake gets the focus', async () => {
    await openForm();
    pressSave();
    expect(onSubmit).not.toHaveBeenCalled();
    expect(screen.getByText('Last name, please')).toBeTruthy();
    expect(document.activeElement).toBe(field('Last name'));
    expect(field('Last name').getAttribute('aria-invalid')).toBe('true');

    // The blanks show that values are trimmed for `onSubmit` while the field keeps what was typed.
    type('Last name', '  Lovelace ');
    expect(screen.queryByText('Last name, please')).toBeNull();
    fireEvent.keyDown(field('Last name'), {key: 'Enter'});
    expect(onSubmit.mock.calls).toEqual([[{firstName: 'Ada', lastName: 'Lovelace'}]]);
    expect(field('Last name').value).toBe('  Lovelace ');
});

test('what has been typed is kept as a draft and stands before the default value', async () => {
    // Both names lie in the draft, but the last name's input has no `shouldSaveDraft` and stays
    // empty.
    await Korund.merge(DRAFT, {firstName: 'Augusta', lastName: 'not kept by its field'});
    await openForm();
    expect([field('First name').value, field('Last name').value]).toEqual(['Augusta', '']);
});

test('a step whose answer is fixed shows it, and sends it, whatever was typed before it was fixed', async () => {
    // Elsewhere a draft beats the default; `shouldUseDefaultValue` turns that round, so Ada is
    // shown and sent.
    await Korund.merge(DRAFT, {firstName: 'Augusta'});
    const step = {formID: FORM, validate: () => ({}), onSubmit, isEditing: false, onNext: jest.fn(), onMove: jest.fn()};
    await openForm(
        <SingleFieldStep {...step} formTitle="Name" inputId="firstName" inputLabel="First name" defaultValue="Ada" shouldUseDefaultValue disabled />,
    );
    expect(field('First name').value).toBe('Ada');
    fireEvent.click(screen.getByRole('button', {name: 'Next'}));
    expect(onSubmit.mock.calls).toEqual([[{firstName: 'Ada'}]]);
});

test('the newest refusal of the server stands at its field until something changes', async () => {
    await openForm();
    type('Last name', 'Lovelace');
    pressSave();
    expect(onSubmit).toHaveBeenCalledTimes(1);
    // Of two errors at one field the one with the greater key is shown. `act` lets the form render
    // the change before the next line.
    await act(async () => setErrorFields(FORM, {lastName: {'1700000000000001': 'Too old', '1700000000000002': 'Too new'}}));
    expect(screen.getByText('Too new')).toBeTruthy();
    expect(document.activeElement).toBe(field('Last name'));
    type('Last name', 'Byron');
    await waitFor(() => expect(screen.queryByText('Too new')).toBeNull());
});

// A lone angle bracket and an address in brackets are let through. A tag is not, even with a blank
// after its bracket or without a closing tag.
test.each([
    ['Ada <3', true],
    ['Ada <ada@example.com>', true],
    ['<b>Ada</b>', false],
    ['< b>Ada', false],
])('markup in fields: %s', async (name, isAccepted) => {
    await openForm();
    type('Last name', name);
    pressSave();
    expect(onSubmit).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
    expect(!!screen.queryByText('Invalid character.')).toBe(!isAccepted);
});

// The last name is filled so that validation has nothing to object to, and the prop alone holds
// the form back.
test.each([{isLoading: true}, {isSubmitDisabled: true}])('the Enter key submits no form whose button would not: %j', async (props) => {
    await openForm(<NameForm {...props} />);
    type('Last name', 'Lovelace');
    fireEvent.keyDown(field('Last name'), {key: 'Enter'});
    expect(onSubmit).not.toHaveBeenCalled();
});

test.each([
    ['another field', 'elsewhere', true],
    ['the back button', CONST.BACK_BUTTON_NATIVE_ID, false],
    ['the page beside a panel', CONST.OVERLAY.TOP_BUTTON_NATIVE_ID, false],
])('a field that is left for %s', async (_name, nextFocusID, isChecked) => {
    // In a browser a blur also comes when the window loses the focus; this makes the document
    // report that it still has it.
    jest.spyOn(document, 'hasFocus').mockReturnValue(true);
    await openForm();
    // The button is not put into the page; its `id` is what differs between the rows.
    const next = document.createElement('button');
    next.id = nextFocusID;
    fireEvent.blur(field('Last name'), {relatedTarget: next});
    // Gives a delayed check time to show, so that a missing message means none came and not that
    // it was read too soon.
    await settle(250);
    expect(!!screen.queryByText('Last name, please')).toBe(isChecked);
});

test('only inputs that ask for it are kept for the next time', async () => {
    await openForm();
    type('First name', 'Augusta');
    type('Last name', 'King');
    // The draft has to be stored before `cleanup` takes the first form away.
    await settle();
    cleanup();
    await openForm();
    expect([field('First name').value, field('Last name').value]).toEqual(['Augusta', '']);
});

test('inputs of other kinds, and parts that depend on them', async () => {
    await renderInApp(
        <FormProvider<{mergeAccountPhoneOrEmail: string; mergeAccountConsent: boolean}>
            formID={KORUNDKEYS.FORMS.MERGE_ACCOUNT_DETAILS_FORM}
            submitButtonText="Save"
            onSubmit={onSubmit}
        >
            {({inputValues}) => (
                <>
                    <InputWrapper InputComponent={CheckboxWithLabel} inputID="mergeAccountConsent" valueType="boolean" label="I agree" />
                    {inputValues.mergeAccountConsent && <InputWrapper InputComponent={TextInput} inputID="mergeAccountPhoneOrEmail" label="Email" />}
                </>
            )}
        </FormProvider>,
    );
    expect(screen.queryByLabelText('Email')).toBeNull();
    fireEvent.click(screen.getByRole('checkbox', {name: 'I agree'}));
    type('Email', 'ada@example.com');
    pressSave();
    expect(onSubmit.mock.calls).toEqual([[{mergeAccountConsent: true, mergeAccountPhoneOrEmail: 'ada@example.com'}]]);
});

test('the name of a room', () => {
    // The blank becomes one hyphen, the long dash two, and `#` goes in front.
    expect(modifyRoomName('travel costs—2026')).toBe('#travel-costs--2026');
});

// The texts are typed one after the other and what is left at the end is sent, as text: `1,200.50`
// loses its grouping comma but keeps the last zero.
test.each([
    ['USD', ['12,5', '12.5x'], '12.5'],
    ['USD', ['1,200.50'], '1200.50'],
    ['JPY', ['300.5', '300'], '300'],
])('an amount in %s takes what fits of %j', async (currency, texts, amount) => {
    await openForm(
        <FormProvider formID={FORM} onSubmit={onSubmit}>
            <InputWrapper InputComponent={AmountForm} inputID="amount" label="Limit" currency={currency} defaultValue="1" />
        </FormProvider>,
    );
    for (const text of texts) {
        type('Limit', text);
    }
    fireEvent.keyDown(field('Limit'), {key: 'Enter'});
    expect(onSubmit.mock.calls).toEqual([[{amount}]]);
});

/**
 * An input that draws no value and can only be emptied. `onInputChange` is optional because
 * `InputWrapper` passes it in, not the test.
 */
const Remover = ({onInputChange}: {onInputChange?: (value: null) => void}) => (
    <button type="button" aria-label="Remove" onClick={() => onInputChange?.(null)} />
);

test('an input that was emptied does not go back to its default', async () => {
    await openForm(
        <FormProvider formID={FORM} submitButtonText="Save" onSubmit={onSubmit}>
            <InputWrapper InputComponent={Remover} inputID="file" defaultValue="passport.pdf" />
        </FormProvider>,
    );
    fireEvent.click(screen.getByLabelText('Remove'));
    pressSave();
    // `null` counts as an answer and is sent in place of the default.
    expect(onSubmit.mock.calls).toEqual([[{file: null}]]);
});
