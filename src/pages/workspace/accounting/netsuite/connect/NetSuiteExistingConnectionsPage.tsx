/*
 * Offers the NetSuite connections of other workspaces and copies the chosen one into this
 * workspace. Each choice carries a policy ID as its value and shows when that workspace last
 * synced. Choosing hands over two IDs whose order matters: first the workspace that is copied
 * from, then this one. With no other connected workspace the page is not allowed.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {copyExistingPolicyConnection} from '@/libs/actions/connections/connection';
import {getAdminPoliciesConnectedToNetSuite, getIntegrationLastSuccessfulDate} from '@/libs/model/PolicyUtils';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {NETSUITE} from '../parts';

const {ADMIN, VORRANT} = CONST.POLICY.ACCESS_VARIANTS;

/** Whoever has NetSuite in another workspace takes that connection, without a token. */
function ExistingConnections({policy}: WorkspacePageProps) {
    const {translate, datetimeToRelative, getLocalDateFromDatetime} = useLocalize();
    // The workspace itself is dropped, or it could be offered as the source of its own connection.
    const connected = useComputed(() => getAdminPoliciesConnectedToNetSuite().filter(({id}) => id !== policy.id), [policy.id]);
    return (
        <SelectionScreen
            testID="NetSuiteExistingConnectionsPage"
            title={translate('workspace.common.reuseExistingConnection')}
            text={translate('workspace.existingConnectionsDescription', {connectionName: NETSUITE})}
            isAllowed={connected.length > 0}
            backTo={ROUTES.POLICY_ACCOUNTING.getRoute(policy.id)}
            choices={connected.map(({id, name, connections}) => {
                // A workspace with no date of a successful sync can still be chosen; its
                // description just says that it has never synced.
                const date = getIntegrationLastSuccessfulDate(getLocalDateFromDatetime, connections?.netsuite);
                return {
                    value: id,
                    label: name,
                    description: date
                        ? translate('workspace.connection.lastSynced', {date: datetimeToRelative(date)})
                        : translate('workspace.connection.neverSynced'),
                };
            })}
            value={undefined}
            onChoose={(policyID) => copyExistingPolicyConnection(policyID, policy.id, NETSUITE)}
        />
    );
}

export const NetSuiteExistingConnectionsPage = withWorkspace(ExistingConnections, {
    access: [VORRANT, ADMIN],
    feature: CONST.POLICY.MORE_FEATURES.ARE_CONNECTIONS_ENABLED,
});
