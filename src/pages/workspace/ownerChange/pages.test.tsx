import {CONST} from '@/CONST';
import type {Policy} from '@/types';
import {ADA, aWorkspace, BEN} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceOwnerChangeErrorPage, WorkspaceOwnerChangeSuccessPage, WorkspaceOwnerChangeWrapperPage} from '.';

const {AMOUNT_OWED, NO_BILLING_CARD} = CONST.POLICY.OWNERSHIP_ERRORS;

/** Ada, an admin, takes over from Ben. */
const takingOver = (fields: Partial<Policy>) => ({
    records: () => ({workspaces: [aWorkspace({owner: BEN.login, ownerAccountID: BEN.accountID, ...fields})]}),
    params: {accountID: String(ADA.accountID), error: AMOUNT_OWED, backTo: 'workspaces'},
});
const checks = (check: string) => ({errorFields: {changeOwner: {[check]: 'true'}}}) as Partial<Policy>;

describe('an answer leads on by itself', () => {
    testPages(takingOver({isChangeOwnerSuccessful: true}), [['to the end', WorkspaceOwnerChangeWrapperPage, [], [], /success\?backTo=workspaces$/]]);
    testPages(takingOver({isChangeOwnerFailed: true}), [['to what has failed', WorkspaceOwnerChangeWrapperPage, [], [], /failure\?backTo=workspaces$/]]);
    // The server may count a request as done and still want something.
    testPages(takingOver({isChangeOwnerSuccessful: true, isChangeOwnerFailed: true, ...checks(AMOUNT_OWED)}), [
        ['but not past a check', WorkspaceOwnerChangeWrapperPage, [], [], ''],
    ]);
    testPages(takingOver({...checks(NO_BILLING_CARD), isChangeOwnerFailed: true}), [
        [
            'without a connection no card is sent',
            WorkspaceOwnerChangeWrapperPage,
            ['textbox Name on card = Ada', 'button Accept terms & add payment card'],
            [],
            '',
        ],
    ]);
});

describe('at the end', () => {
    testPages(takingOver({isChangeOwnerSuccessful: true}), [
        ['one returns to where it began', WorkspaceOwnerChangeSuccessPage, ['button Got it'], [], /^back to workspaces$/],
    ]);
    testPages(takingOver({isChangeOwnerFailed: true}), [
        ['one can try again', WorkspaceOwnerChangeErrorPage, ['button Try again'], [], /check\?backTo=workspaces$/],
    ]);
});
