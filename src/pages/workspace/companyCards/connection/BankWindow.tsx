/*
 * Shows a bank's sign-in and reports through onEnd when it is over. Inside the app the page is
 * embedded and its end is recognised by the address it reaches; in a browser a button opens the
 * bank outside and the platform's watcher tells of the end. The caller decides what follows.
 */
import {useEffect, useEffectEvent} from 'react';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getUAForWebView} from '@/libs/base/getUAForWebView';
import {isOwnHost} from '@/libs/network/ApiUtils';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {opensInWindow, watchSessionEnd} from '@/platform/bankSession';
import {openOutside} from '@/platform/outsideLinks';
import {WebPage} from '@/platform/webPage';
import {ROUTES} from '@/ROUTES';

const PICTURES = ['CreditCardsNew'] as const;

/**
 * The host is checked as well as the path, because a bank's own page could have an address with
 * the same ending.
 */
const isLastPage = (url: string) => isOwnHost(url) && new URL(url).pathname.endsWith(`/${ROUTES.BANK_CONNECTION_COMPLETE}`);

/** A bank's own sign-in: in the app on a phone, in a window of its own in a browser. */
export function BankWindow({url, onEnd}: {url: string; onEnd: () => void}) {
    const {translate} = useLocalize();
    const {CreditCardsNew} = useMemoizedLazyIllustrations(PICTURES);
    // Keeps the watcher on the latest onEnd, although the effect below subscribes only once per
    // mount.
    const end = useEffectEvent(onEnd);
    useEffect(() => watchSessionEnd(() => end()), []);

    if (!opensInWindow) {
        return (
            <WebPage
                url={url}
                title={translate('workspace.companyCards.connection.title')}
                userAgent={getUAForWebView()}
                loading={<FullScreenLoadingIndicator />}
                onNavigate={(address) => {
                    // Other addresses are steps of the sign-in and must not end it.
                    if (isLastPage(address)) {
                        onEnd();
                    }
                }}
            />
        );
    }
    return (
        <EmptyPage
            picture={CreditCardsNew}
            title={translate('workspace.companyCards.connection.title')}
            subtitle={translate('workspace.companyCards.connection.inWindow')}
            button={{text: translate('workspace.companyCards.connection.openBank'), onPress: () => openOutside(url)}}
        />
    );
}
