import type {ComponentType} from 'react';
import {type PermissionsRecord, usePermissions} from '@/hooks/account/usePermissions';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {Translate} from '@/languages';
import {type ConnectionPageProps, withPolicyConnections} from '@/pages/guards/withPolicyConnections';
import type {ConnectionName} from '@/types';

/** What a page is made from: the workspace, its connection with settings and lists, and what its address says. */
export type ConnectionPage<Name extends ConnectionName, Params = unknown> = ConnectionPageProps<Name, Params> & {
    /** For texts that name the system. */
    connectionName: Name;
    policyID: string;
    params: ConnectionPageProps<Name, Params>['route']['params'];
    /** Where a visitor came from who didn't come from the accounting page. Hand it on to the pages below. */
    backTo: string | undefined;
    translate: Translate;
    isBetaEnabled: PermissionsRecord['isBetaEnabled'];
};

/** A page of one accounting system, for its admins, as long as the system is connected. */
export function connectionPage<Name extends ConnectionName, Params = unknown>(
    connectionName: Name,
    Content: ComponentType<{page: ConnectionPage<Name, Params>}>,
): ReturnType<typeof withPolicyConnections<Name, Params>> {
    return withPolicyConnections<Name, Params>((props: ConnectionPageProps<Name, Params>) => {
        const {translate} = useLocalize();
        const {isBetaEnabled} = usePermissions();
        const {params} = props.route;
        return <Content page={{...props, connectionName, policyID: props.policy.id, params, backTo: params.backTo, translate, isBetaEnabled}} />;
    }, connectionName);
}
