import type {ComponentProps, ComponentType} from 'react';
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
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
    /** It decides who approves or what is paid, which is closed to somebody who may only submit in an admin's name. */
    isDecision?: boolean;
} & Pick<ComponentProps<typeof AccessOrNotFoundWrapper>, 'deniedSubtitleKey'>;

const {ADMIN, PAID} = CONST.POLICY.ACCESS_VARIANTS;
const ADMINS_OF_PAID = [PAID, ADMIN] as const;
const NOT_FOR_SUBMITTERS = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.SUBMITTER];

/** Whether all that this feature has decides who approves or what is paid. */
export function isDecisiveFeature(feature: PolicyFeatureName | undefined): boolean {
    const {ARE_COMPANY_CARDS_ENABLED, ARE_LEDGERRA_CARDS_ENABLED, ARE_WORKFLOWS_ENABLED} = CONST.POLICY.MORE_FEATURES;
    return feature === ARE_COMPANY_CARDS_ENABLED || feature === ARE_LEDGERRA_CARDS_ENABLED || feature === ARE_WORKFLOWS_ENABLED;
}

/**
 * A page of a workspace, which always gets its workspace: until that has loaded there is a spinner, and whoever has no business on the page
 * sees that there is none. Only admins of paid workspaces have, unless `access` says otherwise.
 */
export function withWorkspace<Params>(
    Page: ComponentType<WorkspacePageProps<Params>>,
    {access = ADMINS_OF_PAID, feature, deniedSubtitleKey, isDecision = isDecisiveFeature(feature)}: WorkspaceRules = {},
): ComponentType<WorkspaceRoute<Params>> {
    return function WithWorkspace(props: WorkspaceRoute<Params>) {
        const {policyID} = props.route.params;
        useEffect(() => updateLastAccessedWorkspace(policyID), [policyID]);
        return (
            <AccessOrNotFoundWrapper policyID={policyID} accessVariants={access} featureName={feature} deniedSubtitleKey={deniedSubtitleKey}>
                {({policy}) =>
                    policy && (
                        <DelegateNoAccessWrapper accessDeniedVariants={isDecision ? NOT_FOR_SUBMITTERS : []}>
                            <Page {...props} policy={policy} />
                        </DelegateNoAccessWrapper>
                    )
                }
            </AccessOrNotFoundWrapper>
        );
    };
}
