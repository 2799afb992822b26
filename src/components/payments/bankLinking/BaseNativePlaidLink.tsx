/*
 * Shows the bank's sign-in page for one token and passes its events, success and exit to the
 * caller. The opening is reported from here on mount, and events and exits are logged before they
 * are handed on. `onSuccess` and `onExit` may be missing, `onEvent` may not.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Log} from '@/libs/base/Log';
import {type BankLinkEvent, BankLinkingPage, type BankLinkSuccess} from '@/platform/bankLinking';

export type BaseNativePlaidLinkProps = {
    /** With which the sign-in opens. */
    token: string;
    receivedRedirectURI?: string;
    onSuccess?: (success: BankLinkSuccess) => void;
    onExit?: () => void;
    onEvent: (name: string, metadata?: BankLinkEvent) => void;
};

/** One sign-in to a bank. Another one needs another mount. */
export function BaseNativePlaidLink({token, receivedRedirectURI, onSuccess, onExit, onEvent}: BaseNativePlaidLinkProps) {
    const {translate} = useLocalize();
    // State keeps the token of the first render, so a new `token` prop can't change a sign-in that
    // is under way. A caller changes the key instead.
    const [firstToken] = useState(token);
    const tellOfOpening = useEffectEvent(() => onEvent(CONST.BANK_ACCOUNT.PLAID.EVENTS_NAME.OPEN));
    // The empty list makes this run on mount only, and the effect event still calls the current
    // `onEvent`.
    useEffect(() => tellOfOpening(), []);

    return (
        <BankLinkingPage
            token={firstToken}
            receivedRedirectURI={receivedRedirectURI}
            title={translate('bankAccount.signInToBank')}
            loading={<FullScreenLoadingIndicator />}
            onEvent={(name, metadata) => {
                Log.info('[PlaidLink] Handled Plaid Event: ', false, {name, ...metadata});
                onEvent(name, metadata);
            }}
            onSuccess={(success) => onSuccess?.(success)}
            onExit={(error) => {
                // The error ends in the log. The caller learns that the page was left, not why.
                Log.info('[PlaidLink] Exit: ', false, {error});
                onExit?.();
            }}
        />
    );
}
