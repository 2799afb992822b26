import {type ComponentType, useEffect} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {openPolicyAccountingPage} from '@/libs/actions/Policy';
import {inAccounting} from '@/libs/actions/settings';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type ReadFieldMarks, readMarks} from '@/pages/frames/readMarks';
import {ROUTES} from '@/ROUTES';
import type {Connections, OfflineFeedback, Policy} from '@/types';
import {type WorkspacePageProps, type WorkspaceRoute, withWorkspace} from './withWorkspace';

type System = keyof Connections;

/** Where the settings of an accounting system and the lists read from it lie. NetSuite has them one level deeper. */
type SettingsOf<Name extends System> =
    NonNullable<Connections[Name]> extends infer Connection ? (Connection extends {options: infer Options} ? Options : Connection) : never;

export type ConnectionPageProps<Name extends System, Params = unknown> = WorkspacePageProps<Params> & {
    connection: NonNullable<Connections[Name]>;
    config: NonNullable<SettingsOf<Name> extends {config?: infer Config} ? Config : never>;
    /** The lists of the accounting system. Absent until the first sync has brought them. */
    data: (SettingsOf<Name> extends {data?: infer Data} ? Data : never) | undefined;
    /** What the rows show of their settings: `<SettingRow {...marks('syncTax')} ... />`. */
    marks: ReadFieldMarks;
};

const {ACCESS_VARIANTS, MORE_FEATURES} = CONST.POLICY;
const {ADMIN, PAID, VORRANT} = ACCESS_VARIANTS;

/** Which plan an accounting system needs. */
const PLANS: Readonly<Record<System, typeof PAID | typeof VORRANT>> = {
    quickbooksOnline: PAID,
    xero: PAID,
    quickbooksDesktop: VORRANT,
    netsuite: VORRANT,
    intacct: VORRANT,
};

function getSettings(connection: Connections[System]): {config?: OfflineFeedback; data?: object} {
    return (connection && 'options' in connection ? connection.options : connection) ?? {};
}

/** What the connection of a workspace shows of its settings, and whether its lists have come. */
export function readConnectionMarks(policy: Policy, name: System): {marks: ReadFieldMarks; data: object | undefined} {
    const {config, data} = getSettings(policy.connections?.[name]);
    return {marks: readMarks(config, inAccounting(policy.id, name)), data};
}

/** A page for the settings of one accounting system. It is not found while that system isn't connected. */
export function withPolicyConnections<Name extends System, Params = unknown>(
    Page: ComponentType<ConnectionPageProps<Name, Params>>,
    name: Name,
): ComponentType<WorkspaceRoute<Params>> {
    function WithConnection(props: WorkspacePageProps<Params>) {
        const {policy} = props;
        const {isOffline} = useNetwork();
        const [hasFetched] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED, policy.id));
        const connection = policy.connections?.[name];

        // A link leads here without the accounting page, which loads the connections otherwise.
        useEffect(() => {
            if (!hasFetched && !isOffline) {
                openPolicyAccountingPage(policy.id);
            }
        }, [hasFetched, isOffline, policy.id]);

        const {config, data} = getSettings(connection);
        if (!config) {
            const isAwaited = hasFetched === undefined;
            return (
                <PanelPage testID="MissingConnection" isAllowed={isAwaited} needsConnection backTo={ROUTES.POLICY_ACCOUNTING.getRoute(policy.id)}>
                    <FullScreenLoadingIndicator />
                </PanelPage>
            );
        }
        const settings = {connection, config, data, marks: readMarks(config, inAccounting(policy.id, name))};
        return <Page {...({...props, ...settings} as unknown as ConnectionPageProps<Name, Params>)} />;
    }
    return withWorkspace(WithConnection, {access: [PLANS[name], ADMIN], feature: MORE_FEATURES.ARE_CONNECTIONS_ENABLED});
}
