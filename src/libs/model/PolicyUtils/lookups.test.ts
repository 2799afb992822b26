import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {translateLocal} from '@/libs/text/Localize';
import type {PolicyEmployeeList} from '@/types';
import {aWorkspace} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {getDomainNameForPolicy} from './facts/domains';
import {getCustomersOrJobsLabelNetSuite} from './facts/netSuite';
import {getEligibleBankAccountShareRecipients} from './lists/shareRecipients';
import {getDescriptionForPolicyDomainCard} from './relations/cardDomains';
import {getMemberAccountIDsForWorkspace, hasEligibleActiveAdminFromWorkspaces} from './relations/members';

const admin = {role: 'admin'} as const;

startModel();

beforeAll(async () => {
    const people = ['me', 'ann', 'bob', 'cy', 'di'].map((login, index) => [101 + index, {accountID: 101 + index, login}]);
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, Object.fromEntries(people));
    await Korund.set(KORUNDKEYS.BANK_ACCOUNT_LIST, {7: {bankCurrency: 'USD', bankCountry: 'US', accountData: {sharees: ['bob']}}});
});

test('members with errors are left out unless asked for, those who are leaving only when asked', () => {
    const employeeList: PolicyEmployeeList = {me: {}, ann: {errors: {1: 'Refused'}}, bob: {pendingAction: 'delete'}, unknown: {}};
    expect(getMemberAccountIDsForWorkspace(employeeList)).toEqual({me: 101, bob: 103});
    expect(getMemberAccountIDsForWorkspace(employeeList, true, false)).toEqual({me: 101, ann: 102});
});

test("a bank account is offered once to each other admin of the user's own workspaces who hasn't got it", () => {
    const one = aWorkspace({
        id: '1',
        role: 'admin',
        employeeList: {me: admin, ann: admin, bob: admin, cy: {...admin, pendingAction: 'delete'}, unknown: admin},
    });
    const foreign = aWorkspace({id: '2', role: 'user', employeeList: {di: admin}});
    expect(getEligibleBankAccountShareRecipients({one, two: one, foreign}, 'me', 7).map(({login}) => login)).toEqual(['ann']);
    expect(hasEligibleActiveAdminFromWorkspaces({foreign}, 'me', 7)).toBe(true);
});

test("a card domain is described by its workspace's name", async () => {
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, 'AB12'), aWorkspace({id: 'AB12', name: 'Acme'}));
    expect([getDomainNameForPolicy('AB12'), 'acme.test'].map(getDescriptionForPolicyDomainCard)).toEqual(['Acme', 'acme.test']);
});

test.each([
    [{customers: 'TAG'}, 'Customers, imported as tags'],
    [{customers: 'NETSUITE_DEFAULT', jobs: 'REPORT_FIELD'}, 'Projects, imported as report fields'],
    [{customers: 'TAG', jobs: 'REPORT_FIELD'}, 'Customers and projects, imported as tags'],
    [{jobs: 'NETSUITE_DEFAULT'}, undefined],
] as const)('the import %j is called %s', (mapping, label) => {
    const policy = aWorkspace({connections: {netsuite: {options: {config: {syncOptions: {mapping}}}}}});
    expect(getCustomersOrJobsLabelNetSuite(policy, translateLocal)).toBe(label);
});
