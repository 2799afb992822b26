/*
 * Checks which menu rows somebody gets of a workspace, and which of them get a red dot. Both
 * tables build a workspace from a few changed fields, run it through listMenuRows and compare
 * screen names. The second also filters the rows with hasRowError, so a dot is only looked for on
 * rows that the admin really sees.
 */
import {CONST} from '@/CONST';
import {SCREENS} from '@/SCREENS';
import type {Policy} from '@/types';
import {aWorkspace} from '../../../../tests/builders';
import {ADA, BEN} from '../../../../tests/builders/people';
import {hasRowError, listMenuRows} from './menuRows';

const {ACCOUNTING, CATEGORIES, COMPANY_CARDS, MEMBERS, MORE_FEATURES, PROFILE, REPORTS, RULES, TAGS, TAXES, WORKFLOWS} = SCREENS.WORKSPACE;
/**
 * The starting point of each dot case, which overrides at most one of these, so a dot can be
 * traced to a single cause.
 */
const FAULTLESS = {isSyncing: false, hasCategoryError: false, hasTagError: false, hasCardError: false};
const errors = {1: 'Refused'};

const listScreens = (fields: Partial<Policy>, login = ADA.login) => listMenuRows(aWorkspace(fields), login).map(({screenName}) => screenName);

// The builder's workspace has workflows and categories on, which is why the third case turns them
// off. There the Xero connection alone brings the accounting row, with no switch named for it.
test.each<[string, Partial<Policy>, string, string[]]>([
    ['an admin', {}, ADA.login, [PROFILE, MEMBERS, REPORTS, WORKFLOWS, CATEGORIES, MORE_FEATURES]],
    ['a member', {}, BEN.login, [PROFILE, MEMBERS]],
    [
        'an admin who uses taxes and an accounting system',
        {areWorkflowsEnabled: false, areCategoriesEnabled: false, tax: {trackingEnabled: true}, connections: {xero: {config: {}}}} as Partial<Policy>,
        ADA.login,
        [PROFILE, MEMBERS, REPORTS, TAXES, ACCOUNTING.ROOT, MORE_FEATURES],
    ],
])('the menu of %s', (_name, fields, login, expected) => {
    // The order counts here too, as the menu shows the rows in the order of the list.
    expect(listScreens(fields, login)).toEqual(expected);
});

test.each<[string, Partial<Policy>, object, string[]]>([
    ['nothing', {}, {}, []],
    ['the name', {errorFields: {name: errors}}, {}, [PROFILE]],
    ['a limit', {areRulesEnabled: true, errorFields: {maxExpenseAge: errors}}, {}, [RULES]],
    ['a member', {employeeList: {[ADA.login]: {role: CONST.POLICY.ROLE.ADMIN, errors}}}, {}, [MEMBERS]],
    ['a switch', {errorFields: {areTagsEnabled: errors}}, {}, [MORE_FEATURES]],
    ['a report field that could not be made', {errorFields: {field_id_CITY: errors}}, {}, [REPORTS]],
    ['an import that was to replace all tags', {areTagsEnabled: true, errorFields: {tags: errors}}, {}, [TAGS]],
    ['billing, without rules', {areTagsEnabled: true, disabledFields: {defaultBillable: true}, errorFields: {defaultBillable: errors}}, {}, [TAGS]],
    ['a category', {}, {hasCategoryError: true}, [CATEGORIES]],
    ['a card feed', {areCompanyCardsEnabled: true}, {hasCardError: true}, [COMPANY_CARDS]],
    ['a sync', {connections: {xero: {lastSync: {isSuccessful: false}}}} as Partial<Policy>, {}, [ACCOUNTING.ROOT]],
])('a red dot leads to what was refused: %s', (_name, fields, faults, expected) => {
    const policy = aWorkspace(fields);
    // Refused billing shows the need for listing first: rules are off, so their row is gone before
    // the dots are asked for, and only the tags row is left to carry the dot.
    const rows = listMenuRows(policy, ADA.login).filter((row) => hasRowError(row, policy, {...FAULTLESS, ...faults}));
    expect(rows.map(({screenName}) => screenName)).toEqual(expected);
});
