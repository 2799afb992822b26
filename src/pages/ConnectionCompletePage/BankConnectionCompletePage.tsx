import {useEffect} from 'react';
import {tellSessionEnd} from '@/platform/bankSession';
import {ConnectionCompletePage} from './ConnectionCompletePage';

/** The last page of a sign-in at a bank. The window that has opened the bank goes on by itself. */
export function BankConnectionCompletePage() {
    useEffect(tellSessionEnd, []);
    return <ConnectionCompletePage />;
}
