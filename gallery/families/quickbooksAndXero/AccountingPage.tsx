/*
 * Shows a connected accounting system in its various states, and the systems on offer. aPolicy
 * wraps a sync result in a sample policy, and Card looks up the system and passes both on to
 * ConnectedSystem. The states differ in the last sync, the progress and the errors.
 */
import {View} from 'react-native';
import {ConnectedSystem} from '@/pages/workspace/accounting/ConnectedSystem';
import {OfferedSystems} from '@/pages/workspace/accounting/OfferedSystems';
import {findSystem} from '@/pages/workspace/accounting/systems';
import type {ConnectionLastSync, Policy, PolicyConnectionSyncProgress, QBOConfig} from '@/types';
import type {Family} from '../../types';

const SYNCED: ConnectionLastSync = {isSuccessful: true, isConnected: true, successfulDate: '2026-01-31T12:00:00.000Z'};
const FAILED: ConnectionLastSync = {
    isSuccessful: false,
    isConnected: true,
    errorDate: SYNCED.successfulDate,
    errorMessage: 'The books are closed for maintenance.',
};
/**
 * Builds on FAILED, so the date and message stay; the connection is lost as well, and the failure
 * counts as one of authentication.
 */
const LOCKED_OUT: ConnectionLastSync = {...FAILED, isConnected: false, isAuthenticationError: true};

/**
 * Without a last sync, data is undefined too; with one it is an empty object. The last two
 * parameters reach different levels: fields replaces top-level parts of the policy, config adds to
 * the settings of the connection. A connections entry in fields would replace the whole
 * connection, last sync included.
 */
const aPolicy = (lastSync: ConnectionLastSync | undefined, fields: Partial<Policy> = {}, config: QBOConfig & {errorFields?: object} = {}): Policy => ({
    id: 'G1',
    name: 'Gallery',
    type: 'corporate',
    role: 'admin',
    owner: 'noor@example.com',
    outputCurrency: 'USD',
    connections: {quickbooksOnline: {config: {companyName: 'Harbour & Lane Ltd', ...config}, data: lastSync && {}, lastSync}},
    ...fields,
});

const PROGRESS: PolicyConnectionSyncProgress = {stageInProgress: 'importVendors', connectionName: 'quickbooksOnline', timestamp: ''};

function Card({policy, progress}: {policy: Policy; progress?: PolicyConnectionSyncProgress}) {
    const system = findSystem('quickbooksOnline');
    // If no system is found, that undefined result is returned and ConnectedSystem is not
    // rendered. The flag follows from progress, so the two can't disagree.
    return system && <ConnectedSystem policy={policy} system={system} isSyncInProgress={!!progress} progress={progress} />;
}

export const accountingPage: Family = {
    name: 'AccountingPage',
    examples: [
        {
            name: 'A connected system: synced, never synced, first sync, failed, locked out, a setting and a disconnect refused',
            // The second and third cards have the same policy; progress alone turns "never synced"
            // into "first sync". The last card has an error at both levels: the refused disconnect
            // on the policy, the refused setting in config.
            render: () => (
                <View style={{gap: 20}}>
                    <Card policy={aPolicy(SYNCED)} />
                    <Card policy={aPolicy(undefined)} />
                    <Card policy={aPolicy(undefined)} progress={PROGRESS} />
                    <Card policy={aPolicy(FAILED)} />
                    <Card policy={aPolicy(LOCKED_OUT)} />
                    <Card
                        policy={aPolicy(SYNCED, {errorFields: {connections: {1: 'Noor has left the workspace.'}}}, {errorFields: {exportDate: {1: 'Refused'}}})}
                    />
                </View>
            ),
        },
        {name: 'Systems on offer', render: () => <OfferedSystems policy={aPolicy(undefined)} />},
    ],
};
