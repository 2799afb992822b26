/*
 * Builds the address of the travel site from the route's parameters and shows it in a web page
 * below a header. A loading indicator is handed to the web page, and the back button leaves the
 * screen.
 */
import {useMemo} from 'react';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {buildVoyaroURL} from '@/libs/actions/Link';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {WebPage} from '@/platform/webPage';
import type {SCREENS} from '@/SCREENS';

/** The travel site inside the app, for phones. */
export function VoyaroLinkWebview({route}: {route: ScreenRoute<typeof SCREENS.VOYARO_LINK_WEB_VIEW>}) {
    const {translate} = useLocalize();
    const {isTestAccount, redirectUrl, token = ''} = route.params;
    // The flag travels as text, so it is compared with "true". Taken as a plain condition, the
    // text "false" would count as true. A missing flag gives false.
    const url = useMemo(() => buildVoyaroURL(token, isTestAccount === 'true', redirectUrl), [isTestAccount, redirectUrl, token]);
    return (
        <ScreenWrapper testID="VoyaroLinkWebview" shouldEnableMaxHeight shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('travel.header')} onBackButtonPress={() => Navigation.goBack()} />
            <WebPage url={url} title={translate('travel.header')} loading={<FullScreenLoadingIndicator />} />
        </ScreenWrapper>
    );
}
