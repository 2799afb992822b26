import type {ReactNode} from 'react';
import {CONFIG} from '@/CONFIG';
import {isRecord} from '@/common/isRecord';
import {getCurrentUrl} from '../launchURL';
import {WebPage} from '../webPage';

export type BankLinkEvent = {error_code?: string; error_message?: string; request_id?: string};

export type LinkedAccount = {id?: string; name?: string; mask?: string; type?: string; subtype?: string};

export type BankLinkSuccess = {
    /** Is exchanged for the accounts. */
    publicToken: string;
    metadata: {institution?: {name?: string; institution_id?: string; id?: string}; accounts?: LinkedAccount[]};
};

export type BankLinkingPageProps = {
    token: string;
    /** The address with which a bank's own page has led back to the app. */
    receivedRedirectURI?: string;
    title: string;
    loading: ReactNode;
    onSuccess: (success: BankLinkSuccess) => void;
    onExit: (reason?: unknown) => void;
    onEvent: (name: string, metadata: BankLinkEvent) => void;
};

/** Without the service, people type the numbers of their account. */
export const canLinkBanks = (): boolean => !!CONFIG.BANK_LINKING_URL;

/** Where a bank's own page leads back to. */
export const getBankLinkingURL = (): string => CONFIG.BANK_LINKING_URL;

/** The app's own address, if a bank has led back to it. */
export function getReceivedRedirectURI(): string | undefined {
    const url = getCurrentUrl();
    return url.includes('oauth_state_id=') ? url : undefined;
}

/** Shows the service on which people sign in to their bank. */
export function BankLinkingPage({token, receivedRedirectURI, title, loading, onSuccess, onExit, onEvent}: BankLinkingPageProps) {
    const hear = (message: unknown) => {
        if (!isRecord(message)) {
            return;
        }
        const metadata = isRecord(message.metadata) ? message.metadata : {};
        if (message.type === 'event' && typeof message.name === 'string') {
            onEvent(message.name, metadata);
        } else if (message.type === 'success' && typeof message.publicToken === 'string') {
            onSuccess({publicToken: message.publicToken, metadata});
        } else if (message.type === 'exit') {
            onExit(message.error);
        }
    };
    // What stands behind "#" is neither sent nor logged.
    const secrets = new URLSearchParams({token, ...(receivedRedirectURI && {receivedRedirectURI})});
    return <WebPage url={`${CONFIG.BANK_LINKING_URL}#${secrets}`} title={title} loading={loading} onMessage={hear} />;
}
