import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {DemoArea} from '../stage';

/** The festival keeps its books in an accounting system. */
export const addAccounting: DemoArea = ({records, people: {maya}, festival}) => {
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, festival.id), {
        areConnectionsEnabled: true,
        exporter: maya.login,
        connections: {
            [CONST.POLICY.CONNECTIONS.NAME.XERO]: {
                config: {autoSync: {enabled: false}, export: {exporter: maya.login}},
                lastSync: {isConnected: true, isSuccessful: true},
            },
        },
    });
};
