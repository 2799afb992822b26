import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Connections, Policy} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../builders';
import {type PageCase, testPages} from './testPages';

type Settings = {
    connections: Connections;
    /** What else the workspace has, such as its plan. */
    policy?: Partial<Policy>;
    params?: object;
    /** Other records that are there, by key. */
    others?: Parameters<typeof Korund.multiSet>[0];
};

/** `testPages` for the settings of an accounting system. The last column of a row is compared with the system's own settings. */
export function testConnectionPages(name: keyof Connections, {connections, policy, params, others}: Settings, cases: readonly PageCase[]): void {
    const read = () => {
        const connection = Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.connections?.[name];
        return connection && 'options' in connection ? connection.options.config : connection?.config;
    };
    const records = () => ({workspaces: [aWorkspace({areConnectionsEnabled: true, connections, ...policy})]});
    testPages({records, read, params, others}, cases);
}
