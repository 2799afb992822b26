/*
 * Tests the selectors that do more than read one field: merging report fields, finding the
 * workspaces somebody administers, keying people by login and collecting archived reports. Small
 * builders supply workspaces and fields, and each test states just what matters to its case.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Policy, PolicyReportField} from '@/types';
import {activeAdminPoliciesSelector, archivedReportsIdSetSelector, createAllPolicyReportFieldsSelector, personalDetailsByEmailSelector} from '..';

const {TYPE, ROLE, DEFAULT_FIELD_LIST_TYPE} = CONST.POLICY;

/**
 * Ann owns the workspace and the role is administrator unless the given fields, spread last, say
 * otherwise.
 */
function aPolicy(id: string, fields: Partial<Policy> = {}): Policy {
    return {id, name: id, type: TYPE.TEAM, role: ROLE.ADMIN, owner: 'ann@example.com', outputCurrency: 'USD', ...fields} as Policy;
}

const aField = (name: string, type = 'text') => ({name, type}) as PolicyReportField;

test('fields of all workspaces are one map in order, the later workspace’s winning', () => {
    // Key b is in both of the first two workspaces, and 'new' from the second stays. The title
    // drops out because of its default type, and the third workspace has no fields to add.
    const policies = {
        policy_1: aPolicy('1', {fieldList: {b: aField('old'), z: aField('last'), title: aField('title', DEFAULT_FIELD_LIST_TYPE)}}),
        policy_2: aPolicy('2', {fieldList: {b: aField('new'), a: aField('first')}}),
        policy_3: aPolicy('3'),
    };
    const fields = createAllPolicyReportFieldsSelector(policies, (left, right) => left.localeCompare(right));
    expect(Object.entries(fields).map(([key, {name}]) => [key, name])).toEqual([
        ['a', 'first'],
        ['b', 'new'],
        ['z', 'last'],
    ]);
});

test('workspaces that one manages are those of which one is an administrator and that are not being deleted', () => {
    // Workspace 2 is left out although Ann owns it, so ownership alone is not enough. Workspace 4
    // counts because its employee list names her as administrator, despite the role beside it.
    const policies = {
        policy_1: aPolicy('1'),
        policy_2: aPolicy('2', {role: ROLE.USER}),
        policy_3: aPolicy('3', {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE}),
        policy_4: aPolicy('4', {role: ROLE.USER, employeeList: {'ann@example.com': {role: ROLE.ADMIN}}}),
    };
    expect(activeAdminPoliciesSelector(policies, 'ann@example.com').map(({id}) => id)).toEqual(['1', '4']);
    expect(activeAdminPoliciesSelector(undefined, 'ann@example.com')).toEqual([]);
});

test('people are found by login, and those without one by account ID', () => {
    const [ann, unknown] = [{accountID: 1, login: 'ann@example.com'}, {accountID: 2}];
    expect(personalDetailsByEmailSelector({1: ann, 2: unknown})).toEqual({'ann@example.com': ann, 2: unknown});
});

test('archived reports are known by their whole keys', () => {
    const key = (reportID: string) => memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
    // The set holds the full key with its collection prefix, not the bare '1'. The second entry
    // has no archiving date and is left out.
    expect(archivedReportsIdSetSelector({[key('1')]: {private_isArchived: '2025-03-01'}, [key('2')]: {}})).toEqual(new Set([key('1')]));
    expect(archivedReportsIdSetSelector(undefined)).toEqual(new Set());
});
