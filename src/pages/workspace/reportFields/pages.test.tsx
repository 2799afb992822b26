/*
 * Runs the report field pages through tables of cases and checks the rules for a new field
 * directly. Each case names a page, the steps taken on it, the commands expected, the address
 * expected afterwards and, in some, a part of the stored workspace. The cases share one field
 * list, which settings() puts into a workspace whose plan and connections each group chooses. The
 * last test renders no page: it calls validateNewField with the same field list and English texts.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import type {Policy, PolicyReportField} from '@/types';
import {anExpenseReport, aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {
    ReportFieldsInitialValuePage,
    ReportFieldsListValuesPage,
    ReportFieldsSettingsPage,
    ReportFieldsValueSettingsPage,
    WorkspaceCreateReportFieldsPage,
    WorkspaceReportFieldsPage,
} from '.';
import {validateNewField} from './reportFieldRules';

/**
 * The title field is stored under this key beside the other fields. It is in the fixture so that
 * cases can show that it stays when others go.
 */
const {FIELD_LIST_TITLE} = CONST.POLICY.FIELDS;
/**
 * Names are the upper-cased IDs, which is why the steps look for 'checkbox CITY'. What is passed
 * in more is spread last and wins over the defaults, as deletable does for the title.
 */
const field = (fieldID: string, type: PolicyReportField['type'], more: Partial<PolicyReportField> = {}): PolicyReportField => ({
    fieldID,
    name: fieldID.toUpperCase(),
    type,
    target: 'expense',
    deletable: false,
    ...more,
});
/**
 * The flags line up with the values, so Bern is switched off while Oslo and Rome are on. Rome is
 * also the default, which the list cases below rely on.
 */
const fieldList = {
    [FIELD_LIST_TITLE]: field(FIELD_LIST_TITLE, 'formula', {defaultValue: '{report:type}', deletable: true}),
    city: field('city', 'list', {values: ['Oslo', 'Rome', 'Bern'], disabledOptions: [false, false, true], defaultValue: 'Rome'}),
    client: field('client', 'text'),
};
/**
 * A function rather than a value, so that the workspace is read when it is called and shows what
 * the steps have changed.
 */
const readWorkspace = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID));
/**
 * A group's own fields are spread last and can override the defaults, as areReportFieldsEnabled:
 * false does on the lower plan. The records come from a function, so each call builds a new
 * workspace and report.
 */
const settings = (fields: Partial<Policy>, params?: object) => ({
    records: () => ({workspaces: [aWorkspace({fieldList, areReportFieldsEnabled: true, ...fields})], reports: [anExpenseReport({reportID: 'R1'})]}),
    read: readWorkspace,
    params,
});

// Both switches lead to an upgrade page here. The empty command lists say that nothing is sent on
// the way.
describe('on the lower plan', () => {
    testPages(settings({type: 'team', areReportFieldsEnabled: false}), [
        ['fields are offered first', WorkspaceReportFieldsPage, ['switch Ask for more on each report'], [], /upgrade\/report-fields\?backTo=.*reports$/],
        [
            'so are titles that stay',
            WorkspaceReportFieldsPage,
            ['switch Keep members from changing these titles'],
            [],
            /upgrade\/policy-prevent-member-changing-title/,
        ],
    ]);
});

// City has externalIDs here and counts as imported. Both boxes are stepped through, yet the button
// says '1 selected', and after deleting only client is pending while city is unchanged.
describe('with an accounting system', () => {
    const connections = {xero: {config: {}}};
    const withImported = {...fieldList, city: {...fieldList.city, externalIDs: ['Oslo', 'Rome', 'Bern']}};
    testPages(settings({type: 'corporate', connections, fieldList: withImported}), [
        [
            'imported fields are told from the workspace’s own, which alone are deleted here',
            WorkspaceReportFieldsPage,
            [
                () => screen.getByText('Imported from Xero'),
                ...['checkbox CITY', 'checkbox CLIENT', 'button 1 selected', 'menuitem Delete field', 'button Delete'],
            ],
            ['DeletePolicyReportField'],
            '',
            {fieldList: {client: {pendingAction: 'delete'}, city: withImported.city}},
        ],
    ]);
});

// Switching the feature off deletes the text field first and then sends the switch itself, while
// the list field city stays. A new field's key is made from its name: 'Cost center' ends up under
// field_id_COST_CENTER. When city and client are deleted together, the pattern wants text_title as
// the first fieldID and its lookahead forbids a second one, so the command may name the title
// field alone.
describe('on the upper plan', () => {
    testPages(settings({type: 'corporate'}), [
        [
            'fields are switched off after a question, and lists stay',
            WorkspaceReportFieldsPage,
            ['switch Ask for more on each report', 'button Disable'],
            ['DeletePolicyReportField', ['EnablePolicyReportFields', {enabled: false}]],
            '',
            {fieldList: {client: {pendingAction: 'delete'}, city: fieldList.city}, areReportFieldsEnabled: false},
        ],
        [
            'a required field is made, and the reports that are there ask for it',
            WorkspaceCreateReportFieldsPage,
            ['button Name Required', 'textbox Name = Cost center', 'button Save', 'button Type Required', 'option Text', 'button Save'],
            ['CreateWorkspaceReportField'],
            /^back to .*reports$/,
            {fieldList: {field_id_COST_CENTER: {type: 'text', defaultValue: '', pendingAction: 'add'}}},
        ],
        [
            'ticked fields are deleted together, and the command names those that stay',
            WorkspaceReportFieldsPage,
            ['checkbox CITY', 'checkbox CLIENT', 'button 2 selected', 'menuitem Delete fields', 'button Delete'],
            [['DeletePolicyReportField', {reportFields: expect.stringMatching(/^\[\{"fieldID":"text_title"(?!.*"fieldID")/)}]],
            '',
            {fieldList: {client: {pendingAction: 'delete'}, city: {pendingAction: 'delete'}}},
        ],
        ['a field without a name or type is none', WorkspaceCreateReportFieldsPage, ['button Save'], [], ''],
    ]);
});

// The parameters point at city and at index 1, which is Rome, so deleting the value leaves
// ['Oslo', 'Bern']. Switching off all three also empties the default, since Rome can no longer be
// the value a report begins with.
describe('a list', () => {
    testPages(settings({type: 'corporate'}, {reportFieldID: 'city', valueIndex: '1'}), [
        [
            'ticked values are switched off together',
            ReportFieldsListValuesPage,
            ['checkbox Select all', 'button 3 selected', 'menuitem Disable values'],
            ['EnableWorkspaceReportFieldListValue'],
            '',
            {fieldList: {city: {disabledOptions: [true, true, true], defaultValue: ''}}},
        ],
        [
            'a value is deleted after a question',
            ReportFieldsValueSettingsPage,
            ['button Delete value', 'button Delete'],
            ['RemoveWorkspaceReportFieldListValue'],
            /^back to .*list-values\/city$/,
            {fieldList: {city: {values: ['Oslo', 'Bern']}}},
        ],
        [
            'reports begin with another value',
            ReportFieldsInitialValuePage,
            ['option Oslo'],
            ['UpdateWorkspaceReportFieldInitialValue'],
            /^back to .*city\/edit$/,
            {fieldList: {city: {defaultValue: 'Oslo'}}},
        ],
        ['its name and type stay', ReportFieldsSettingsPage, ['button List values Oslo'], [], /list-values\/city$/],
    ]);
});

// The texts are loaded first because the expectations compare English messages.
test('what is wrong with a new field', async () => {
    await IntlStore.load('en');
    // Flattens the errors to 'input: message' lines, so one comparison covers both which inputs
    // fail and why. In the default draft Rome is switched off and Oslo is on.
    const find = (values: object, draft = {listValues: ['Oslo', 'Rome'], disabledListValues: [false, true]}) =>
        Object.entries(validateNewField(values, draft, fieldList, translateLocal)).map(([input, message]) => `${input}: ${message}`);
    // The stored name is CITY, so 'City' has to be found whatever its case.
    expect(find({name: 'City', type: 'text', initialValue: ''})).toEqual(['name: A report field with this name already exists']);
    // The formula names the very field being made, which is not in fieldList yet, so the check has
    // to go by the new name.
    expect(find({name: 'Sum', type: 'formula', initialValue: '{field:Sum}'})).toEqual([
        expect.stringMatching(/^initialValue: This field can't refer to itself/),
    ]);
    // It was chosen before it was switched off.
    expect(find({name: 'Town', type: 'list', initialValue: 'Rome'})).toEqual([expect.stringMatching(/^initialValue: Please choose/)]);
    // With its only value switched off the list has nothing to choose from, so an empty initial
    // value must pass.
    expect(find({name: 'Town', type: 'list', initialValue: ''}, {listValues: ['Rome'], disabledListValues: [true]})).toEqual([]);
});
