/*
 * Shows the wallet statement of one month as a web page from the server and offers it as a PDF.
 * The month comes from the route and is checked before anything is drawn. The web page gets its
 * sign-in from a cookie header where the platform can send one, and from a short-lived token in
 * the address elsewhere. A download takes two steps: the button asks the server for the PDF, and
 * an effect fetches the file once the store says that it is no longer being generated.
 */
import {useEffect, useState} from 'react';
import {CONFIG} from '@/CONFIG';
import {isRecord} from '@/common/isRecord';
import {addTrailingForwardSlash} from '@/common/url';
import {Button} from '@/components/kit/buttons/Button';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemePreference} from '@/hooks/look/useThemePreference';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {addEncryptedAuthTokenToURL, getShortLivedAuthToken} from '@/libs/actions/Link';
import {generateStatementPDF} from '@/libs/actions/Wallet';
import {fileDownload, showGeneralErrorAlert} from '@/libs/services/fileDownload';
import {PanelPage} from '@/pages/frames/PanelPage';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {canSendHeaders, WebPage} from '@/platform/webPage';
import {handleWalletStatementNavigation} from './handleWalletStatementNavigation';

const site = () => addTrailingForwardSlash(CONFIG.LEDGERRA.LEDGERRA_URL);

/** The statement, as the server draws it for the signed-in person. */
function WalletStatementModal({statementPageURL, title}: {statementPageURL: string; title: string}) {
    const [session] = useKorund(KORUNDKEYS.SESSION);
    // Undefined means that the token is still awaited, while an empty string means that the call
    // has ended without one.
    const [once, setOnce] = useState<string>();
    useEffect(() => {
        // Starts as "a token is needed" and is turned off on unmounting, so that a late token sets
        // no state.
        let isWanted = !canSendHeaders;
        if (isWanted) {
            void getShortLivedAuthToken().then((token) => isWanted && setOnce(token ?? ''));
        }
        return () => {
            isWanted = false;
        };
    }, []);
    const loading = <FullScreenLoadingIndicator />;
    if (!canSendHeaders && once === undefined) {
        return loading;
    }
    // The address already has a query, hence the "&". The token is encoded so that its characters
    // can't break up the query.
    const url = canSendHeaders ? statementPageURL : `${statementPageURL}&shortLivedAuthToken=${encodeURIComponent(once ?? '')}`;
    return (
        <WebPage
            url={url}
            title={title}
            headers={{Cookie: `authToken=${session?.authToken ?? ''}`}}
            loading={loading}
            onMessage={(message) => isRecord(message) && handleWalletStatementNavigation(message.type, message.url)}
        />
    );
}

/** What happened in the wallet in one month, such as "202612". */
export function WalletStatementPage({route}: {route: {params: {yearMonth: string}}}) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const theme = useThemePreference();
    const {isOffline} = useNetwork();
    const [statement] = useKorund(KORUNDKEYS.WALLET_STATEMENT);
    const [isWaiting, setIsWaiting] = useState(false);
    const {yearMonth} = route.params;
    // "202612" gives "2026" and "12". "202613" doesn't match, so both stay empty and the page is
    // not found.
    const [, year = '', month = ''] = /^(\d{4})(0[1-9]|1[0-2])$/.exec(yearMonth) ?? [];
    // The date is read and formatted in UTC, so no time zone can shift the month. Without a year
    // the formatter is skipped, as it throws on an invalid date.
    const monthName = year && new Intl.DateTimeFormat(preferredLocale, {month: 'long', timeZone: 'UTC'}).format(new Date(`${year}-${month}-15`));
    const title = translate('statementPage.title', {year, monthName});
    const isGenerating = !!statement?.isGenerating;

    useEffect(() => {
        // Runs on only after a press on the button, so a file that is already stored doesn't
        // download by itself.
        if (!isWaiting || isGenerating) {
            return;
        }
        // Reset before the download starts, so that one press gives one file even if the title or
        // language changes later.
        setIsWaiting(false);
        const path = Korund.get(KORUNDKEYS.WALLET_STATEMENT)?.[yearMonth];
        if (typeof path === 'string') {
            // The site ends in a slash, so a leading one in the path is dropped.
            void fileDownload(translate, addEncryptedAuthTokenToURL(`${site()}${path.replace(/^\//, '')}`), `${title}.pdf`);
        } else {
            showGeneralErrorAlert(translate);
        }
    }, [isWaiting, isGenerating, yearMonth, title, translate]);

    if (!year) {
        return <NotFoundPage />;
    }
    const download = () => {
        // The effect takes a lowered isGenerating as finished, so the request comes before the
        // waiting.
        generateStatementPDF(yearMonth);
        setIsWaiting(true);
    };
    return (
        <PanelPage
            testID="WalletStatementPage"
            title={title}
            controls={
                <Button
                    small
                    style={styles.mr3}
                    text={translate('common.download')}
                    isLoading={isGenerating && !isOffline}
                    isDisabled={isOffline}
                    onPress={download}
                />
            }
        >
            <FullPageOfflineBlockingView>
                <WalletStatementModal title={title} statementPageURL={`${site()}wallet/statement?period=${yearMonth}&theme=${encodeURIComponent(theme)}`} />
            </FullPageOfflineBlockingView>
        </PanelPage>
    );
}
