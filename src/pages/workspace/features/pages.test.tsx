/*
 * Runs the page of workspace features through testPages, pressing switches and buttons by their
 * labels and stating what must follow: requests, the address that is reached and fields of the
 * stored workspace. The first group starts from the builder's workspace with nothing changed, the
 * second from a corporate one with an accounting connection, so similar switches meet questions,
 * offers or locks.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceMoreFeaturesPage} from '.';

/**
 * The given fields go to the builder of the single workspace in the store. `read` looks that
 * workspace up by its key when it is called, so it sees what the steps have changed and not the
 * starting record.
 */
const settings = (fields: Partial<Policy>) => ({
    records: () => ({workspaces: [aWorkspace(fields)]}),
    read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
});

describe('on the lower plan', () => {
    // A row holds a title, the page, the steps, the requests, the address and, where given, the
    // fields to find afterwards. A request is a bare name or a name with its parameters. An empty
    // list means that nothing may be sent, as after Cancel, where areWorkflowsEnabled must still
    // be true.
    testPages(settings({}), [
        [
            'a feature is switched on at once',
            WorkspaceMoreFeaturesPage,
            ['switch Distance rates'],
            [['EnablePolicyDistanceRates', {enabled: true}]],
            '',
            {areDistanceRatesEnabled: true, pendingFields: {areDistanceRatesEnabled: 'update'}},
        ],
        ['one of the upper plan is offered first', WorkspaceMoreFeaturesPage, ['switch Rules'], [], /upgrade\/rules\?backTo=.*more-features$/],
        [
            'what would be lost is asked about',
            WorkspaceMoreFeaturesPage,
            ['switch Workflows', 'button Disable'],
            ['SetWorkspaceAutoReportingFrequency', 'EnablePolicyWorkflows'],
            '',
            {areWorkflowsEnabled: false},
        ],
        ['and stays without the answer', WorkspaceMoreFeaturesPage, ['switch Workflows', 'button Cancel'], [], '', {areWorkflowsEnabled: true}],
        [
            'so are the categories, which all come back',
            WorkspaceMoreFeaturesPage,
            ['switch Categories', 'button Disable'],
            [['EnablePolicyCategories', {enabled: false}]],
            '',
            {areCategoriesEnabled: false},
        ],
    ]);
});

describe('with an accounting system', () => {
    // An empty config is enough to count as connected, which locks the categories, while nothing
    // in it says that taxes are imported. The cast allows the rest of the connection to be left
    // out.
    const connections = {xero: {config: {}}} as unknown as Policy['connections'];
    // trackingEnabled starts as true so that the taxes row has something to switch off.
    testPages(settings({type: 'corporate', connections, areReportFieldsEnabled: true, fieldList: {}, tax: {trackingEnabled: true}}), [
        [
            'what it imports stays on, and says where that can be changed',
            WorkspaceMoreFeaturesPage,
            ['switch Categories', 'button Manage settings'],
            [],
            /accounting$/,
        ],
        [
            'taxes that it does not import can be switched off',
            WorkspaceMoreFeaturesPage,
            ['switch Taxes'],
            [['EnablePolicyTaxes', {enabled: false}]],
            '',
            {tax: {trackingEnabled: false}},
        ],
        ['so does the connection', WorkspaceMoreFeaturesPage, ['switch Accounting', 'button Cancel'], [], ''],
        ['the upper plan needs no offer', WorkspaceMoreFeaturesPage, ['switch Rules'], [['SetPolicyRulesEnabled', {enabled: true}]], ''],
    ]);
});
