import {addErrorMessage, getLatestErrorField, getLatestErrorFieldForAnyField, getLatestErrorMessage, getLatestErrorMessageField} from '.';

test('the newest error that has not been cleared counts', () => {
    const record = {errors: {1700000000000001: 'old', 1700000000000002: 'new', 1700000000000003: ''}};
    expect(getLatestErrorMessageField(record)).toEqual({1700000000000002: 'new'});
    expect(getLatestErrorMessage(record)).toBe('new');
    expect(getLatestErrorMessageField({errors: null})).toEqual({});
});

test('errors of fields are looked at one by one or together', () => {
    const record = {errorFields: {name: {10: 'too long'}, color: {11: 'too loud'}, size: null}};
    expect(getLatestErrorField(record, 'name')).toEqual({10: 'too long'});
    expect(getLatestErrorField(record, 'size')).toEqual({});
    expect(getLatestErrorFieldForAnyField(record)).toEqual({11: 'too loud'});
});

test('an input shows everything that is wrong with it', () => {
    const errors = {};
    addErrorMessage(errors, 'name', 'Too long.');
    addErrorMessage(errors, 'name', 'Already taken.');
    expect(errors).toEqual({name: 'Too long.\nAlready taken.'});
});
