/*
 * Tests what changes in a workspace when members leave it: who approves for those who stay, and
 * who takes over the other roles. The function under test returns just the changed parts of the
 * policy, so the table lays them over the old members and compares everybody's resulting approvers
 * as short strings. The last test compares the returned changes themselves.
 */
import type {Policy, PolicyEmployee} from '@/types';
import {aWorkspace} from '../../../../tests/builders';
import {replaceLeavingMembers} from './facts/departures';

/**
 * A base that the last test spreads and overrides to get a second rule with another approver.
 */
const RULE = {id: '1', approver: 'ada', applyWhen: []};

/**
 * Members submit to the owner unless a case says otherwise, and fields replaces whole top-level
 * parts of the policy, such as its approver.
 */
const office = (members: Record<string, PolicyEmployee>, fields: Partial<Policy> = {}) =>
    aWorkspace({
        owner: 'owner',
        approver: 'owner',
        employeeList: Object.fromEntries(Object.entries(members).map(([email, member]) => [email, {email, submitsTo: 'owner', ...member}])),
        ...fields,
    });

/** Everybody's approvers after a change, "first>next>over the limit". */
function showApprovers(policy: Policy, leaving: string[]): Record<string, string> {
    // A default approver missing from the changes means that it stays, so the policy's own is
    // shown.
    const {approver = policy.approver, employeeList = {}} = replaceLeavingMembers(policy, leaving);
    const staying = Object.entries(policy.employeeList ?? {}).filter(([login]) => !leaving.includes(login));
    const members = staying.map(([login, member]) => {
        // A change may hold only some fields of a member, so it is spread over the old ones. A
        // field emptied by the change shows as an empty part: "owner>>" submits to the owner and
        // forwards to nobody.
        const {submitsTo, forwardsTo = '', overLimitForwardsTo = ''} = {...member, ...employeeList?.[login]};
        return [login, [submitsTo, forwardsTo, overLimitForwardsTo].join('>')];
    });
    return {...Object.fromEntries(members), default: String(approver)};
}

// The first two with the same members leaving in either order must agree. In the chain case both
// eve and dan leave, so ada has to forward to the owner and not to dan. In the circle case the
// owner forwards to ada; putting the owner in eve's place would send reports round between the
// two, so ada's forwarding is emptied instead.
test.each<[string, Policy, string[], Record<string, string>]>([
    ['a plain member changes nothing', office({owner: {}, ada: {}, ben: {submitsTo: 'ada'}}), ['ben'], {owner: 'owner>>', ada: 'owner>>', default: 'owner'}],
    ['the only approver', office({owner: {}, ada: {}, ben: {submitsTo: 'ada'}}), ['ada'], {owner: 'owner>>', ben: 'owner>>', default: 'owner'}],
    [
        'the default approver, with one of another workflow',
        office({owner: {}, ada: {}, eve: {}, ben: {submitsTo: 'ada'}, cy: {submitsTo: 'eve'}}, {approver: 'ada'}),
        ['ada', 'eve'],
        {owner: 'owner>>', ben: 'owner>>', cy: 'owner>>', default: 'owner'},
    ],
    [
        'the same two the other way round',
        office({owner: {}, ada: {}, eve: {}, ben: {submitsTo: 'ada'}, cy: {submitsTo: 'eve'}}, {approver: 'ada'}),
        ['eve', 'ada'],
        {owner: 'owner>>', ben: 'owner>>', cy: 'owner>>', default: 'owner'},
    ],
    [
        'the second in a chain, and the third',
        office({owner: {}, ada: {forwardsTo: 'eve'}, eve: {forwardsTo: 'dan'}, dan: {}, ben: {submitsTo: 'ada'}}),
        ['eve', 'dan'],
        {owner: 'owner>>', ada: 'owner>owner>', ben: 'ada>>', default: 'owner'},
    ],
    [
        'no circle through the owner',
        office({owner: {forwardsTo: 'ada'}, ada: {forwardsTo: 'eve', overLimitForwardsTo: 'eve'}, eve: {}, ben: {submitsTo: 'ada'}}),
        ['eve'],
        {owner: 'owner>ada>', ada: 'owner>>', ben: 'ada>>', default: 'owner'},
    ],
    [
        'the first in a chain: its members go to the default approver',
        office({owner: {}, ada: {forwardsTo: 'eve'}, eve: {}, dan: {}, ben: {submitsTo: 'ada'}}, {approver: 'dan'}),
        ['ada'],
        {owner: 'owner>>', eve: 'owner>>', dan: 'owner>>', ben: 'dan>>', default: 'dan'},
    ],
])('who approves after somebody has left: %s', (_name, policy, leaving, expected) => {
    // Those who leave are not in the expected record, since showApprovers lists only members who
    // stay.
    expect(showApprovers(policy, leaving)).toEqual(expected);
});

test('the owner takes over the rest too: rules, exports, bills and the connections', () => {
    // Each role is held by ada, except one rule and one connection that belong to eve and must not
    // change.
    const policy = office(
        {owner: {}, ada: {}, eve: {}},
        {
            technicalContact: 'ada',
            exporter: 'ada',
            receiptPartners: {enabled: true, uber: {enabled: true, centralBillingAccountEmail: 'ada'}},
            rules: {approvalRules: [RULE, {...RULE, id: '2', approver: 'eve'}]},
            connections: {
                xero: {config: {export: {exporter: 'ada'}}},
                quickbooksOnline: {config: {export: {exporter: 'eve'}}},
                netsuite: {options: {config: {exporter: 'ada'}}},
            },
        },
    );
    // Objects carry only what changed: the connection of eve is absent, and so are the enabled
    // flags. The approval rules are a list and come back whole, with eve's rule as it was. No
    // member changes are expected, because nobody submits or forwards to ada.
    expect(replaceLeavingMembers(policy, ['ada'])).toEqual({
        technicalContact: 'owner',
        exporter: 'owner',
        receiptPartners: {uber: {centralBillingAccountEmail: 'owner'}},
        rules: {
            approvalRules: [
                {...RULE, approver: 'owner'},
                {...RULE, id: '2', approver: 'eve'},
            ],
        },
        connections: {xero: {config: {export: {exporter: 'owner'}}}, netsuite: {options: {config: {exporter: 'owner'}}}},
    });
});
