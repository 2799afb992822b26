import {ROUTES} from '@/ROUTES';
import {BaseDomainVerifiedPage} from './BaseDomainVerifiedPage';
import {BaseVerifyDomainPage} from './BaseVerifyDomainPage';
import {type DomainPageProps, withDomain} from './DomainNotFoundPageWrapper';

// Two pages, once above the list of workspaces and once above the domain's own.

export const WorkspacesVerifyDomainPage = withDomain((props: DomainPageProps) => (
    <BaseVerifyDomainPage {...props} forwardTo={ROUTES.WORKSPACES_DOMAIN_VERIFIED.getRoute(props.domainAccountID)} />
));

export const WorkspacesDomainVerifiedPage = withDomain((props: DomainPageProps) => (
    <BaseDomainVerifiedPage {...props} redirectTo={ROUTES.WORKSPACES_VERIFY_DOMAIN.getRoute(props.domainAccountID)} />
));

export const SamlVerifyDomainPage = withDomain((props: DomainPageProps) => (
    <BaseVerifyDomainPage {...props} forwardTo={ROUTES.DOMAIN_VERIFIED.getRoute(props.domainAccountID)} />
));

export const SamlDomainVerifiedPage = withDomain((props: DomainPageProps) => (
    <BaseDomainVerifiedPage {...props} redirectTo={ROUTES.DOMAIN_VERIFY.getRoute(props.domainAccountID)} />
));
