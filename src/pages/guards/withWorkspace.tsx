import type {ComponentProps, ComponentType} from 'react';
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {updateLastAccessedWorkspace} from '@/libs/actions/Policy';
import type {PolicyFeatureName} from '@/libs/model/PolicyUtils';
import type {Policy} from '@/types';
import {AccessOrNotFoundWrapper} from './AccessOrNotFoundWrapper';
import type {AccessVariant} from './accessVariants';

export type WorkspaceRoute<Params = unknown> = {route: {params: {policyID: string; backTo?: string} & Params}};

export type WorkspacePageProps<Params = unknown> = WorkspaceRoute<Params> & {policy: Policy};

export type WorkspaceRules = {
    /** All of them must hold. */
    access?: readonly AccessVariant[];
    /** While it is off, the page leads back to the list of features. */
    feature?: PolicyFeatureName;
} & Pick<ComponentProps<typeof AccessOrNotFoundWrapper>, 'deniedSubtitleKey'>;

const {ADMIN, PAID} = CONST.POLICY.ACCESS_VARIANTS;
const ADMINS_OF_PAID = [PAID, ADMIN] as const;

/**
 * A page of a workspace, which always gets its workspace: until that has loaded there is a spinner, and whoever has no business on the page
 * sees that there is none. Only admins of paid workspaces have, unless `access` says otherwise.
 */
export function withWorkspace<Params>(
    Page: ComponentType<WorkspacePageProps<Params>>,
    {access = ADMINS_OF_PAID, feature, deniedSubtitleKey}: WorkspaceRules = {},
): ComponentType<WorkspaceRoute<Params>> {
    return function WithWorkspace(props: WorkspaceRoute<Params>) {
        const {policyID} = props.route.params;
        useEffect(() => updateLastAccessedWorkspace(policyID), [policyID]);
        return (
            <AccessOrNotFoundWrapper policyID={policyID} accessVariants={access} featureName={feature} deniedSubtitleKey={deniedSubtitleKey}>
                {({policy}) => policy && <Page {...props} policy={policy} />}
            </AccessOrNotFoundWrapper>
        );
    };
}
