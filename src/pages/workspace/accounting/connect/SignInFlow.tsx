/*
 * Shows the sign-in page of an accounting system in a full-screen modal. The address is fetched
 * first; one state holds its outcome and decides between the loading indicator, an error with a
 * retry button, and the web page. Each address the web page visits is checked, and the one that
 * marks the end closes the modal.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {Modal} from '@/components/kit/overlays/Modal';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getConnectionSignInURL, isConnectionComplete} from '@/libs/actions/connections/signIn';
import {getUAForWebView} from '@/libs/base/getUAForWebView';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {WebPage} from '@/platform/webPage';
import type {SignInFlowProps} from './types';

/**
 * Undefined means that no answer has come yet, which is also the state a retry returns to.
 */
type Search = {url: string} | 'failed' | undefined;

/** Has somebody sign in at an accounting system, on its own page above the app. The last page of the sign-in closes it. */
export function SignInFlow({policyID, connectionName}: SignInFlowProps) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [isVisible, setIsVisible] = useState(true);
    const [search, setSearch] = useState<Search>();
    // Derived, not stored: a retry sets search to undefined, this becomes true again and the
    // effect below asks anew. Going offline or closing makes it false.
    const isSearching = !search && !isOffline && isVisible;
    const close = () => setIsVisible(false);

    useEffect(() => {
        if (!isSearching) {
            return;
        }
        // An answer that arrives after a cleanup is dropped. If the network goes while the request
        // runs, its result no longer counts, and the return of the network starts a new request.
        let isCurrent = true;
        getConnectionSignInURL(policyID, connectionName).then(
            (url) => isCurrent && setSearch({url}),
            () => isCurrent && setSearch('failed'),
        );
        return () => {
            isCurrent = false;
        };
    }, [policyID, connectionName, isSearching]);

    const renderPage = () => {
        // This test has to come before the one below, because the text 'failed' is truthy too and
        // has no url.
        if (search === 'failed') {
            return (
                <EmptyPage
                    title={translate('common.genericErrorMessage')}
                    button={{text: translate('workspace.connection.openSignIn'), onPress: () => setSearch(undefined)}}
                />
            );
        }
        return search ? (
            <WebPage
                url={search.url}
                userAgent={getUAForWebView()}
                loading={<FullScreenLoadingIndicator />}
                onNavigate={(url) => {
                    // Closing only hides the modal. The result stays in search, so hiding doesn't
                    // bring back the loading state or start another request.
                    if (isConnectionComplete(url)) {
                        close();
                    }
                }}
            />
        ) : (
            <FullScreenLoadingIndicator />
        );
    };
    const title = translate('workspace.accounting.connectionName', {connectionName});
    return (
        <Modal isVisible={isVisible} type={CONST.MODAL.MODAL_TYPE.CENTERED_UNSWIPEABLE} fullscreen accessibilityLabel={title} onClose={close}>
            <ScreenWrapper testID="ConnectionSignIn" shouldShowOfflineIndicator={false} includePaddingTop={false}>
                <HeaderWithBackButton title={title} onBackButtonPress={close} />
                <FullPageOfflineBlockingView>{renderPage()}</FullPageOfflineBlockingView>
            </ScreenWrapper>
        </Modal>
    );
}
