/*
 * Gets a token for the linking service, runs its sign-in and stores what comes back. For a new
 * feed the result goes into the draft of that feed, and the statement date is asked next. For a
 * renewal it goes into the assignment, whose step then makes BrokenCardFeedConnectionPage show
 * BankConnection. The screen follows from the store: the link once there is a token, otherwise an
 * error or the loading indicator.
 */
import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {PlaidLink} from '@/components/payments/bankLinking';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {handleRestrictedEvent} from '@/libs/actions/App';
import {importPlaidAccounts, openPlaidCompanyCardLogin, setPlaidEvent} from '@/libs/actions/BankAccounts';
import {setAddNewCompanyCardStepAndData, setAssignCardStepAndData} from '@/libs/actions/Card';
import {Log} from '@/libs/base/Log';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type BankLinkSuccess, canLinkBanks} from '@/platform/bankLinking';

const {STEP} = CONST.COMPANY_CARDS;
/** What the linking service tells when somebody types a password. */
const SUBMIT_CREDENTIALS = 'SUBMIT_CREDENTIALS';

type PlaidConnectionStepProps = {
    policyID: string;
    /** The feed whose connection is renewed. Nothing for a new one. */
    feed?: string;
    /**
     * Called in addition to the way back, and only when the linking service is left, not on the
     * page's back button.
     */
    onExit?: () => void;
};

/** Lets somebody sign in to a bank through the linking service. */
export function PlaidConnectionStep({policyID, feed, onExit}: PlaidConnectionStepProps) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [newCard] = useKorundWithSnapshot(KORUNDKEYS.ADD_NEW_COMPANY_CARD);
    const [token] = useKorundWithSnapshot(KORUNDKEYS.PLAID_LINK_TOKEN);
    const [plaidData] = useKorundWithSnapshot(KORUNDKEYS.PLAID_DATA);
    const {selectedBank, selectedCountry, statementPeriodEnd, statementPeriodEndDay} = newCard?.data ?? {};
    const domainName = getDomainNameForPolicy(policyID);
    // Stays empty without errors, which makes renderContent fall back to the loading indicator.
    const errorText = isEmptyObject(plaidData?.errors) ? '' : getLatestErrorMessage(plaidData);

    const askForToken = useEffectEvent(() => openPlaidCompanyCardLogin(selectedCountry ?? '', domainName, feed));
    // Runs on mount and whenever the network state changes, so a page opened offline asks for its
    // token as soon as the connection is back.
    useEffect(() => {
        if (!isOffline && canLinkBanks()) {
            askForToken();
        }
    }, [isOffline]);

    // A new feed has no page to return to here; the step in the store is changed instead. With a
    // bank chosen that is the bank selection, otherwise the choice of a feed type.
    const goBack = () => {
        if (feed) {
            Navigation.goBack();
        } else {
            setAddNewCompanyCardStepAndData({step: selectedBank ? STEP.SELECT_BANK : STEP.SELECT_FEED_TYPE});
        }
    };
    // Metadata without accounts counts as an empty list, so what is stored and serialised below is
    // an array.
    const finish = ({publicToken, metadata: {institution, accounts: plaidAccounts = []}}: BankLinkSuccess) => {
        Log.info('[PlaidLink] Success!');
        // The ID can come under either of two names; institution_id is preferred, and both may be
        // missing.
        const institutionID = institution?.institution_id ?? institution?.id;
        const plaidConnectedFeedName = institution?.name;
        // Nothing is imported yet for a new feed. The token and accounts wait in the draft, where
        // importLinkedCards finds them after the remaining steps.
        if (!feed) {
            setAddNewCompanyCardStepAndData({
                step: STEP.SELECT_STATEMENT_CLOSE_DATE,
                data: {publicToken, plaidConnectedFeed: institutionID, plaidConnectedFeedName, plaidAccounts},
            });
            return;
        }
        // Setting this step replaces the present component on the page that renews connections, so
        // it has to be the last thing done.
        const goOn = () =>
            setAssignCardStepAndData({
                cardToAssign: {plaidAccessToken: publicToken, institutionId: institutionID, plaidConnectedFeedName, plaidAccounts},
                currentStep: CONST.COMPANY_CARD.STEP.BANK_CONNECTION,
            });
        // The import needs the institution, its name and a country. If one of them is missing it
        // is left out, but the assignment goes on with the new token all the same.
        if (institutionID && plaidConnectedFeedName && selectedCountry) {
            importPlaidAccounts(
                ...([publicToken, institutionID, plaidConnectedFeedName, selectedCountry, domainName, JSON.stringify(plaidAccounts)] as const),
                ...([statementPeriodEnd, statementPeriodEndDay, ''] as const),
            );
            // The change of step waits until running interactions are over, after the import has
            // been started.
            runAfterInteractions(goOn);
        } else {
            goOn();
        }
    };
    const renderContent = () => {
        if (!canLinkBanks()) {
            return <EmptyPage title={translate('workspace.companyCards.connection.notAvailable')} />;
        }
        // A token takes precedence over an error. As it is also the key, a new token mounts a
        // fresh link instead of changing the token of one that is running.
        if (token) {
            return (
                <PlaidLink
                    key={token}
                    token={token}
                    onSuccess={finish}
                    onEvent={(name, metadata) => {
                        setPlaidEvent(name);
                        // A submitted password is additionally reported as a restricted event;
                        // this branch comes first, so an error message sent with that event isn't
                        // logged.
                        if (name === SUBMIT_CREDENTIALS) {
                            handleRestrictedEvent(name);
                        } else if (metadata?.error_message) {
                            Log.hmmm('[PlaidLink] Error: ', {message: metadata.error_message});
                        }
                    }}
                    onExit={() => {
                        // The caller hears of the exit before the step or the route changes.
                        onExit?.();
                        goBack();
                    }}
                />
            );
        }
        return errorText ? <EmptyPage title={errorText} /> : <FullScreenLoadingIndicator />;
    };
    return (
        <PanelPage testID="PlaidConnectionStep" title={translate('workspace.companyCards.addCards')} onBackButtonPress={goBack} needsConnection>
            {renderContent()}
        </PanelPage>
    );
}
