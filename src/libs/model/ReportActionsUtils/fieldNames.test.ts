/*
 * Checks that the workspace log words its entries in the loaded language, so each expectation is
 * preceded by loading a locale into the shared IntlStore.
 */
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages/IntlStore';
import {translateLocal} from '@/libs/text/Localize';
import {anAction} from '../../../../tests/builders';
import {nameField} from './texts/fieldNames';
import {getWorkspaceUpdateFieldMessage} from './texts/workspaceSettings';

test('the log names fields in the language of the reader, and leaves those that it does not know', async () => {
    await IntlStore.load('en');
    expect(['category', 'GL Code', 'defaultCategory', 'somethingNew'].map(nameField)).toEqual(['category', 'GL code', 'default category', 'somethingNew']);
    await IntlStore.load('es');
    expect(nameField('tag')).toBe(translateLocal('common.tag').toLowerCase());
    await IntlStore.load('de');
    // German expects the translation with its own capitals, where Spanish above expects it in
    // lower case, so lowercasing can't be applied to every language alike.
    expect([nameField('tag'), nameField('somethingNew')]).toEqual([translateLocal('common.tag'), 'somethingNew']);
});

test('the log tells of a switch in words, not as it lies in the record', async () => {
    await IntlStore.load('en');
    // Both values are strings, so 'false' is truthy and has to be compared as text to come out as
    // "No".
    const change = anAction(CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG.UPDATE_FIELD, {
        updatedField: CONST.POLICY.EXPENSE_REPORT_RULES.PREVENT_SELF_APPROVAL,
        oldValue: 'false',
        newValue: 'true',
    });
    expect(getWorkspaceUpdateFieldMessage(change)).toBe('changed "Prevent self-approval" to "Yes" (previously "No")');
});
