import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Connections} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../builders/workspaces';
import {server, settle} from '../testApp';
import {testWriters} from './testWriters';

export type ConnectionWriter = readonly [
    command: keyof typeof WRITE_COMMANDS,
    act: () => unknown,
    /** All that it sends beside the workspace. */
    sent: Readonly<Record<string, string>>,
    /**
     * Under which names the settings page finds the reason of a refusal. With dots it is a place of its own in the connection, or in the store
     * when it begins with "policy_#".
     */
    ...marks: string[],
];

/** What every request carries. */
const COMMON =
    /^(apiRequestType|appversion|authToken|canCancel|clientUpdateID|email|isFromDevEnv|platform|policyID|pusherSocketID|referer|shouldRetry|writeID|api_setCookie)$/;

/**
 * Three tests for each writer of an accounting system: it sends what its row says and nothing else, stays when the server accepts it, and is
 * taken back with a reason when the server refuses.
 *
 * @param connections with the settings as they are before
 */
export function testConnectionWriters(name: keyof Connections, connections: Connections, writers: readonly ConnectionWriter[]): void {
    const connection = `policy_#.connections.${name}`;
    const errorFields = `${connection}.${name === 'netsuite' ? 'options.' : ''}config.errorFields`;
    testWriters(
        () => Korund.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), aWorkspace({exporter: 'ada@example.com', connections})),
        writers.map(([command, act, , ...marks]) => [
            WRITE_COMMANDS[command],
            act,
            ...marks.map((mark) => (mark.startsWith('policy_#') ? mark : `${mark.includes('.') ? connection : errorFields}.${mark}`)),
        ]),
    );

    test.each(writers.map(([command, act, sent]) => ({command, act, sent})))('$command sends what its row says', async ({command, act, sent}) => {
        act();
        await settle();
        const [request] = server.received(WRITE_COMMANDS[command]);
        const own = Object.entries(request?.parameters ?? {}).filter(([parameter]) => parameter in sent || !COMMON.test(parameter));
        expect(Object.fromEntries(own)).toEqual(sent);
        expect(request?.parameters.policyID).toBe(WORKSPACE_ID);
    });
}
