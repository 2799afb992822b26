/*
 * Takes a person from a bank's sign-in to one chosen account. The store drives the screen: a link
 * token opens `PlaidLink`, its success asks for the accounts with the public token, and as soon as
 * accounts arrive in `PLAID_DATA` the list replaces the sign-in. `hasSignedIn` covers the wait
 * between those two steps. An error shows a button that starts again with `signIn`, and the chosen
 * account goes to `onSubmit` joined with its access token.
 */
import {type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {RadioButtons} from '@/components/kit/buttons/RadioButtons';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {handleRestrictedEvent} from '@/libs/actions/App';
import {handlePlaidError, openPlaidBankAccountSelector, openPlaidBankLogin, setPlaidEvent} from '@/libs/actions/BankAccounts';
import {Log} from '@/libs/base/Log';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import type {PlaidBankAccount} from '@/types';
import {PlaidLink} from './PlaidLink';

export type AddPlaidBankAccountProps = {
    /** What the accounts are to be chosen for. */
    title: string;
    submitButtonText: string;
    /** The account that was chosen before. */
    selectedPlaidAccountID?: string;
    onSelect?: (plaidAccountID: string) => void;
    /** Gets the account with all that its bank has told. */
    onSubmit: (account: PlaidBankAccount) => void;
    /** The chosen account is on its way to the server. */
    isLoading?: boolean;
    /** Why the server has refused it. */
    error?: string;
    /** Money will be taken from the account, as a workspace does. */
    allowDebit?: boolean;
    /** The workspace's account that is being set up. */
    bankAccountID?: number;
    receivedRedirectURI?: string;
    /** The person has left the sign-in. */
    onExit: () => void;
    footer?: ReactNode;
};

/** What the service tells while somebody signs in. */
const [ERROR, SUBMIT_CREDENTIALS] = ['ERROR', 'SUBMIT_CREDENTIALS'];

/** Lets people sign in to their bank and choose one of the accounts there. It fills its page. */
export function AddPlaidBankAccount({
    title,
    submitButtonText,
    selectedPlaidAccountID,
    onSelect,
    onSubmit,
    isLoading = false,
    error,
    allowDebit = false,
    bankAccountID = CONST.DEFAULT_NUMBER_ID,
    receivedRedirectURI,
    onExit,
    footer,
}: AddPlaidBankAccountProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [token = '', {status}] = useKorund(KORUNDKEYS.PLAID_LINK_TOKEN);
    const [data, {status: dataStatus}] = useKorund(KORUNDKEYS.PLAID_DATA);
    // Until both keys are read, a stored token or list of accounts looks absent, and a needless
    // sign-in would be started.
    const isReady = status === 'loaded' && dataStatus === 'loaded';
    const accounts = data?.bankAccounts ?? [];
    // True from the link's success until the next `signIn`. The token is still in the store during
    // that time, so without this flag the bank's page would stay up while the accounts load.
    const [hasSignedIn, setHasSignedIn] = useState(false);
    // The prop gives only the first value. Later changes of `selectedPlaidAccountID` don't move
    // the choice.
    const [chosenID, setChosenID] = useState(selectedPlaidAccountID);
    // Looked up anew at each render, so an ID from before that isn't among the accounts leaves
    // nothing chosen and the button disabled.
    const chosen = accounts.find(({plaidAccountID}) => plaidAccountID === chosenID);
    // Empty when there are no errors, which `renderLinking` takes as a reason to go on waiting.
    const linkError = isEmptyObject(data?.errors) ? '' : getLatestErrorMessage(data);
    const hasAccounts = accounts.length > 0;
    useSceneChange(hasAccounts);

    const signIn = () => {
        // Lets the link show again; after an earlier success it would otherwise stay hidden even
        // with a token.
        setHasSignedIn(false);
        openPlaidBankLogin(allowDebit, bankAccountID);
    };
    // An effect event sees the latest accounts and token without making them dependencies. If they
    // were, the arrival of a token could itself set off another request.
    const begin = useEffectEvent(() => {
        // A bank that leads back to the app goes on with the token from before.
        if (!hasAccounts && !(receivedRedirectURI && token)) {
            signIn();
        }
    });
    useEffect(() => {
        // Runs again when the network comes back, so a sign-in that couldn't start offline starts
        // then. With accounts already there, `begin` leaves things as they are.
        if (isReady && !isOffline) {
            begin();
        }
    }, [isReady, isOffline]);

    if (hasAccounts) {
        // An account without a `mask` is shown by the end of its number: "000123456" gives "3456".
        // On submit the account's own access token comes first, then the one stored beside the
        // list, then an empty string. The button is disabled while offline, though the list can
        // still be read and changed.
        return (
            <View style={styles.flex1}>
                <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap3]}>
                    <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                        {title}
                    </Text>
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                        <Icon src="Bank" />
                        <Text style={styles.textStrong}>{data?.bankName}</Text>
                    </View>
                    <RadioButtons
                        accessibilityLabel={title}
                        items={accounts.map(({plaidAccountID, addressName = '', accountNumber = '', mask = accountNumber.slice(-4)}) => ({
                            value: plaidAccountID,
                            label: `${addressName} ${CONST.DOT_SEPARATOR} ${mask}`,
                        }))}
                        value={chosen?.plaidAccountID ?? ''}
                        onPress={(plaidAccountID) => {
                            // The choice is kept here as well as told to the caller, so the list
                            // works without `onSelect`.
                            setChosenID(plaidAccountID);
                            onSelect?.(plaidAccountID);
                        }}
                        forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
                    />
                    {footer}
                </ScrollView>
                <FixedFooter style={[styles.pt3, styles.gap3]}>
                    <FormHelpMessage message={error} />
                    <Button
                        success
                        large
                        pressOnEnter
                        text={submitButtonText}
                        isLoading={isLoading}
                        isDisabled={!chosen || isOffline}
                        onPress={() => chosen && onSubmit({...chosen, plaidAccessToken: chosen.plaidAccessToken ?? data?.plaidAccessToken ?? ''})}
                    />
                </FixedFooter>
            </View>
        );
    }

    // The order of the cases matters: an open link comes before an error, an error before the
    // loading indicator. An error is therefore seen only without a token or after the sign-in has
    // succeeded.
    const renderLinking = () => {
        if (token && !hasSignedIn) {
            // `BaseNativePlaidLink` holds on to its first token, so the key has to change with the
            // token to mount a new sign-in.
            return (
                <PlaidLink
                    key={token}
                    token={token}
                    receivedRedirectURI={receivedRedirectURI}
                    onSuccess={({publicToken, metadata}) => {
                        Log.info('[PlaidLink] Success!');
                        // Set before the accounts are asked for, which takes the link off the
                        // screen and leaves the loading indicator until accounts or an error
                        // arrive.
                        setHasSignedIn(true);
                        openPlaidBankAccountSelector(publicToken, metadata.institution?.name ?? '', allowDebit, bankAccountID);
                    }}
                    onEvent={(name, metadata) => {
                        // Every event is stored by name, also those that get no further treatment
                        // below.
                        setPlaidEvent(name);
                        if (name === ERROR) {
                            Log.hmmm('[PlaidLink] Error: ', metadata);
                            // An event may come without metadata. The message and request ID then
                            // fall back to empty strings, while a missing code keeps the error
                            // from being passed on.
                            const {error_code: code, error_message: message = '', request_id: requestID = ''} = metadata ?? {};
                            // The server hears of the error only for a workspace account with an
                            // ID other than zero; otherwise it is just logged.
                            if (bankAccountID && code) {
                                handlePlaidError(bankAccountID, code, message, requestID);
                            }
                        } else if (name === SUBMIT_CREDENTIALS) {
                            handleRestrictedEvent(name);
                        }
                    }}
                    onExit={onExit}
                />
            );
        }
        if (linkError) {
            return (
                <View style={[styles.ph5, styles.gap3]}>
                    <FormHelpMessage message={linkError} />
                    <Button large text={translate('bankAccount.tryAgain')} onPress={signIn} />
                </View>
            );
        }
        return <FullScreenLoadingIndicator />;
    };
    // Only the sign-in is blocked while offline. The list of accounts has returned earlier and
    // stays in view.
    return <FullPageOfflineBlockingView>{renderLinking()}</FullPageOfflineBlockingView>;
}
