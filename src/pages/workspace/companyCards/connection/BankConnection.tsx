/*
 * Leads somebody through a bank's sign-in and shows how it ended. The state comes from
 * useBankConnection; this component picks the address to open, the screen for each outcome and the
 * step to go back to. With a feed it renews that feed's connection, without one it continues the
 * draft of a new feed in the store. BankWindow reports the end of the session to the hook, whose
 * next state then decides what is shown.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getCompanyCardBankConnection, getCompanyCardPlaidConnection, setAddNewCompanyCardStepAndData, updateSelectedFeed} from '@/libs/actions/Card';
import {getBankName, getCompanyCardFeed, getCustomOrFormattedFeedName} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {opensInWindow} from '@/platform/bankSession';
import {removeConnectedFeed} from '../settings/removeFeed';
import {BankWindow} from './BankWindow';
import {useBankConnection} from './useBankConnection';

const {BANKS, STEP} = CONST.COMPANY_CARDS;

type BankConnectionProps = {
    policyID: string;
    /** The feed whose connection is renewed. Nothing for a new one. */
    feed?: string;
    backTo?: string;
};

/** Lets a bank allow that its cards are read: a new feed, or one that wants a new sign-in. */
export function BankConnection({policyID, feed, backTo}: BankConnectionProps) {
    const {translate} = useLocalize();
    const {isBetaEnabled} = usePermissions();
    const [newCard] = useKorundWithSnapshot(KORUNDKEYS.ADD_NEW_COMPANY_CARD);
    const [allFeeds] = useCardFeeds(policyID);
    const {isPlaid, isWaiting, isSlow, failedFeed, importError, connectedFeed, isRefused, leave, signInAgain, endSession} = useBankConnection({policyID, feed});
    // A renewal takes the bank from the feed itself, since the draft in the store may be empty or
    // about another bank.
    const bank = feed ? getBankName(getCompanyCardFeed(feed)) : newCard?.data.selectedBank;

    // A Plaid connection gets an address only where the sign-in runs inside the app. Where it
    // would open in a window the result is false, and the loading indicator is shown instead of a
    // bank window.
    const findURL = () => {
        const {publicToken, plaidConnectedFeed, plaidConnectedFeedName, selectedCountry, plaidAccounts} = newCard?.data ?? {};
        return isPlaid
            ? !opensInWindow && getCompanyCardPlaidConnection(policyID, publicToken, plaidConnectedFeed, plaidConnectedFeedName, selectedCountry, plaidAccounts)
            : getCompanyCardBankConnection(policyID, bank);
    };
    // Its token is spent soon after.
    const [url, setURL] = useState(findURL);

    // A renewal goes back in the navigation and ignores backTo. A new feed uses backTo if there is
    // one; otherwise the page stays and only the step in the store changes.
    const goBack = () => {
        if (feed || backTo) {
            Navigation.goBack(feed ? undefined : backTo);
        } else if (bank === BANKS.BREX || isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS)) {
            setAddNewCompanyCardStepAndData({step: STEP.SELECT_BANK});
        } else {
            // Without the Plaid beta, Amex returns to its custom feed step and other banks return
            // to the choice of a feed type. Brex has already been sent to the bank selection
            // above.
            setAddNewCompanyCardStepAndData({step: bank === BANKS.AMEX ? STEP.AMEX_CUSTOM_FEED : STEP.SELECT_FEED_TYPE});
        }
    };
    // The order decides which outcome wins if several are set: a failed feed comes before an
    // import error, then a feed that is already connected, a refusal and a slow bank. The sign-in
    // itself comes last.
    const renderContent = () => {
        if (failedFeed) {
            return (
                <EmptyPage
                    title={translate('workspace.companyCards.connection.newFeedFailed')}
                    button={{
                        text: translate('workspace.companyCards.connection.removeFeed'),
                        // The removal gets the feeds as they are now, and it is started before the
                        // page is left.
                        onPress: () => {
                            removeConnectedFeed(policyID, failedFeed, allFeeds);
                            leave();
                        },
                    }}
                />
            );
        }
        // Trying again means going back a step here, not opening the same address once more as
        // after a refusal.
        if (importError) {
            return <EmptyPage title={importError} button={{text: translate('bankAccount.tryAgain'), onPress: goBack}} />;
        }
        if (connectedFeed) {
            return (
                <EmptyPage
                    title={translate('workspace.companyCards.connection.alreadyConnected')}
                    button={{
                        text: translate('workspace.companyCards.connection.toCards'),
                        // Selects the feed that exists already, so that it is the chosen one when
                        // the cards are shown.
                        onPress: () => {
                            updateSelectedFeed(connectedFeed, policyID);
                            leave();
                        },
                    }}
                />
            );
        }
        if (isRefused) {
            return (
                <EmptyPage
                    title={translate('workspace.companyCards.connection.refusedTitle')}
                    subtitle={translate('workspace.companyCards.connection.refused')}
                    button={{
                        text: translate('bankAccount.tryAgain'),
                        // The address in the state is the one from the first render. It is built
                        // anew from the current draft before the hook starts over, or the next
                        // attempt would open the old one.
                        onPress: () => {
                            setURL(findURL());
                            signInAgain();
                        },
                    }}
                />
            );
        }
        if (isSlow) {
            return (
                <EmptyPage
                    title={translate('workspace.companyCards.connection.slowTitle')}
                    subtitle={translate('workspace.companyCards.connection.slow')}
                    button={{text: translate('workspace.companyCards.connection.toCards'), onPress: leave}}
                />
            );
        }
        // While the hook waits, a bank's own sign-in gives way to the indicator, but a Plaid
        // window stays open. Without an address there is nothing to open, so the indicator is
        // shown then too.
        return url && !(isWaiting && !isPlaid) ? <BankWindow url={url} onEnd={endSession} /> : <FullScreenLoadingIndicator />;
    };
    return (
        <PanelPage
            testID="BankConnection"
            title={
                feed ? getCustomOrFormattedFeedName(getCompanyCardFeed(feed), allFeeds?.[feed]?.customFeedName) : translate('workspace.companyCards.addCards')
            }
            onBackButtonPress={goBack}
            needsConnection
        >
            {renderContent()}
        </PanelPage>
    );
}
