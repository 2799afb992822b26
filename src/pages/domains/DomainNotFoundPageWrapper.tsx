import {type ComponentType, type ReactNode, useEffect} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {adminAccountIDsSelector, domainNameSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {NotFoundPage, type NotFoundPageProps} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import type {Domain} from '@/types';

/** They decide who gets into the accounts of a whole company. */
const NOT_FOR_SUBMITTERS = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.SUBMITTER];

export const goBackToList = () => Navigation.goBack(ROUTES.WORKSPACES_LIST.route);

/** A domain as a page finds it. On a device that has just been opened by a link it may still be on its way. */
export function useDomain(domainAccountID: number): {domain: Domain | undefined; isLoading: boolean; isAdmin: boolean} {
    const [domain, {status}] = useKorund(memberKey(KORUNDKEYS.COLLECTION.DOMAIN, domainAccountID));
    const [isLoadingReportData = true] = useKorund(KORUNDKEYS.IS_LOADING_REPORT_DATA);
    const isAdmin = useComputed(() => adminAccountIDsSelector(domain).includes(getCurrentUserAccountID()), [domain]);
    const isThere = !!domain?.email;
    return {domain: isThere ? domain : undefined, isLoading: !isThere && (status !== 'loaded' || isLoadingReportData), isAdmin};
}

type DomainNotFoundPageWrapperProps = {
    domainAccountID: number;
    shouldBeBlocked?: boolean;
    fullPageNotFoundViewProps?: NotFoundPageProps;
    /** The page stands beside the menu of the domain, and not in the panel above it. */
    isCentralPage?: boolean;
    children: ReactNode;
};

/** Lets only the admins of a domain see a page. Whoever stops being one while it is open loses the panel. */
export function DomainNotFoundPageWrapper({
    domainAccountID,
    shouldBeBlocked = false,
    fullPageNotFoundViewProps,
    isCentralPage = false,
    children,
}: DomainNotFoundPageWrapperProps) {
    const {domain, isLoading, isAdmin} = useDomain(domainAccountID);
    const hasNoBusiness = !isLoading && (!domain || !isAdmin);

    useEffect(() => {
        if (hasNoBusiness && !isCentralPage) {
            Navigation.dismissModal();
        }
    }, [hasNoBusiness, isCentralPage]);

    if (isLoading) {
        return <FullScreenLoadingIndicator />;
    }
    if (hasNoBusiness || shouldBeBlocked) {
        return (
            <NotFoundPage
                shouldForceFullScreen
                shouldShowOfflineIndicator={false}
                onBackButtonPress={goBackToList}
                {...fullPageNotFoundViewProps}
                shouldShowBackButton
            />
        );
    }
    return <DelegateNoAccessWrapper accessDeniedVariants={NOT_FOR_SUBMITTERS}>{children}</DelegateNoAccessWrapper>;
}

export type DomainRoute<Params = unknown> = {route: {params: {domainAccountID: string} & Params}};

export type DomainPageProps<Params = unknown> = DomainRoute<Params> & {domain: Domain; domainAccountID: number; domainName: string};

/** A page for the admins of a domain, which always gets its domain. */
export function withDomain<Params>(Page: ComponentType<DomainPageProps<Params>>, {isCentralPage = false} = {}): ComponentType<DomainRoute<Params>> {
    return function WithDomain(props: DomainRoute<Params>) {
        const domainAccountID = Number(props.route.params.domainAccountID);
        const {domain} = useDomain(domainAccountID);
        return (
            <DomainNotFoundPageWrapper domainAccountID={domainAccountID} isCentralPage={isCentralPage}>
                {!!domain && <Page {...props} domain={domain} domainAccountID={domainAccountID} domainName={domainNameSelector(domain) ?? ''} />}
            </DomainNotFoundPageWrapper>
        );
    };
}
