import type {ReactNode} from 'react';
import {CONFIG} from '@/CONFIG';
import {isRecord} from '@/common/isRecord';
import {WebPage} from '../webPage';

export type IdentityCheckPageProps = {
    /** The server's, for this one check. */
    token: string;
    title: string;
    loading: ReactNode;
    /** @param result what the service has found out, which the server reads */
    onSuccess: (result: Record<string, unknown>) => void;
    onError: (reason: unknown) => void;
    /** The person has left. */
    onUserExit: () => void;
};

export const canCheckIdentity = (): boolean => !!CONFIG.IDENTITY_CHECK_URL;

/** Shows the service that compares somebody's papers with their face. */
export function IdentityCheckPage({token, title, loading, onSuccess, onError, onUserExit}: IdentityCheckPageProps) {
    const hear = (message: unknown) => {
        if (!isRecord(message)) {
            return;
        }
        if (message.type === 'success' && isRecord(message.result)) {
            onSuccess(message.result);
        } else if (message.type === 'error') {
            onError(message.error);
        } else if (message.type === 'exit') {
            onUserExit();
        }
    };
    return <WebPage url={`${CONFIG.IDENTITY_CHECK_URL}#${new URLSearchParams({token})}`} title={title} loading={loading} onMessage={hear} />;
}
