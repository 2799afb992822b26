/*
 * Holds the environment and its URL in state and hands both to readers, with a link adjuster bound
 * to the current URL. Both start at the production values and are replaced separately as their
 * promises resolve, so a reader can briefly see the new environment beside the old URL.
 */
import {type ReactNode, useEffect, useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {EnvironmentContext} from '@/hooks/app/useEnvironment';
import {adjustLedgerraLinksForEnv, type Environment, getEnvironment, getEnvironmentURL} from '@/libs/base/Environment';

export function EnvironmentProvider({children}: {children: ReactNode}) {
    const [environment, setEnvironment] = useState<Environment>(CONST.ENVIRONMENT.PRODUCTION);
    const [environmentURL, setEnvironmentURL] = useState<string>(CONST.NEW_LEDGERRA_URL);

    useEffect(() => {
        getEnvironment().then(setEnvironment);
        getEnvironmentURL().then(setEnvironmentURL);
    }, []);

    const value = useMemo(
        () => ({environment, environmentURL, adjustLedgerraLinksForEnv: (html: string) => adjustLedgerraLinksForEnv(html, environmentURL)}),
        [environment, environmentURL],
    );
    return <EnvironmentContext value={value}>{children}</EnvironmentContext>;
}
