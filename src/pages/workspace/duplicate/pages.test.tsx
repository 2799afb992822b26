/*
 * Tests the way from naming a copy to choosing its parts. The first page is driven through its
 * name field and button, the second is opened without a draft, and listDuplicationItems is called
 * directly on built workspaces to compare its texts.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import type {Policy} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {ADA} from '../../../../tests/builders/people';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceDuplicatePage, WorkspaceDuplicateSelectFeaturesPage} from '.';
import {listDuplicationItems} from './duplicationItems';

// The name is typed with spaces around it to show that the draft holds it trimmed. No picture is
// chosen, so the expected draft has no file fields. The second case types only spaces and expects
// no next route.
testPages({records: () => ({workspaces: [aWorkspace()]}), read: () => Korund.get(KORUNDKEYS.DUPLICATE_WORKSPACE)}, [
    [
        'the copy gets a name, and its parts are chosen next',
        WorkspaceDuplicatePage,
        ['textbox Workspace name =  Atelier ', 'button Next'],
        [],
        new RegExp(`workspaces/${WORKSPACE_ID}/duplicate/select-features$`),
        {policyID: expect.stringMatching(/^[0-9A-F]{16}$/), name: 'Atelier'},
    ],
    ['no name, no copy', WorkspaceDuplicatePage, ['textbox Workspace name =  ', 'button Next'], [], ''],
]);

// The records hold no draft, so confirm finds no policy ID and goes back before any modal or
// duplication.
describe('the parts', () => {
    testPages({records: () => ({workspaces: [aWorkspace()]})}, [
        ['a copy without a name gets one first', WorkspaceDuplicateSelectFeaturesPage, ['button Duplicate workspace'], [], /^back to .*duplicate$/],
    ]);
});

test('only what a workspace has can be copied', async () => {
    // The expected texts are English, so the language has to be loaded before translateLocal is
    // used.
    await IntlStore.load('en');
    const list = (fields: Partial<Policy>) =>
        listDuplicationItems({policy: aWorkspace(fields), categories: undefined, tags: undefined, ownBankAccountIDs: []}, translateLocal).map(
            ({value, alternateText}) => `${value}: ${alternateText}`,
        );
    // A single member is not enough for the members row.
    const alone = {[ADA.login]: {email: ADA.login}};
    // Workflows are switched off because their row could otherwise appear; only overview is left.
    expect(list({employeeList: alone, areWorkflowsEnabled: false})).toEqual([expect.stringMatching(/^overview: USD currency, /)]);
    // slice(1) takes off the overview row checked above. Of the two report fields the title is not
    // counted, hence 1.
    expect(
        list({
            areWorkflowsEnabled: false,
            employeeList: {...alone, 'ben@example.com': {email: 'ben@example.com'}},
            fieldList: {text_title: {fieldID: 'text_title', name: 'Title', type: 'formula'}, city: {fieldID: 'city', name: 'City', type: 'text'}},
            areInvoicesEnabled: true,
            invoice: {companyName: 'Acme'},
            areRulesEnabled: true,
            maxExpenseAge: 30,
        }).slice(1),
    ).toEqual(['members: 2 members', 'reports: 1 report field', 'rules: 1 workspace rule: max expense age', 'invoices: Acme']);
});
