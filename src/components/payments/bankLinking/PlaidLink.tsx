import {useState} from 'react';
import {getWasAppRelaunchedFromIcon} from '@/platform/appRelaunch';
import {BaseNativePlaidLink, type BaseNativePlaidLinkProps} from './BaseNativePlaidLink';

export type PlaidLinkProps = BaseNativePlaidLinkProps;

/** Lets people sign in to their bank. It fills its place, and is ready as soon as it has a token. */
export function PlaidLink({onExit, ...link}: PlaidLinkProps) {
    const [round, setRound] = useState(0);

    // Who comes back by the app's icon finds the bank's page closed, and has not left it.
    const leaveOrReopen = async () => {
        if (await getWasAppRelaunchedFromIcon()) {
            setRound((previous) => previous + 1);
        } else {
            onExit?.();
        }
    };

    return <BaseNativePlaidLink key={round} {...link} onExit={() => void leaveOrReopen()} />;
}
