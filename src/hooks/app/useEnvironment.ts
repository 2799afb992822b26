import {createContext, useContext, useMemo} from 'react';
import {CONST} from '@/CONST';
import type {Environment} from '@/libs/base/Environment';

export type EnvironmentContextValue = {
    environment: Environment;
    /** The address of the app's own site. */
    environmentURL: string;
    /** Points links of a message to this build's own site. */
    adjustLedgerraLinksForEnv: (html: string) => string;
};

export const EnvironmentContext = createContext<EnvironmentContextValue>({
    environment: CONST.ENVIRONMENT.PRODUCTION,
    environmentURL: CONST.NEW_LEDGERRA_URL,
    adjustLedgerraLinksForEnv: () => '',
});

/** Where this build runs. Production, until it is known. */
export function useEnvironment() {
    const {environment, environmentURL, adjustLedgerraLinksForEnv} = useContext(EnvironmentContext);
    return useMemo(
        () => ({
            environment,
            environmentURL,
            isProduction: environment === CONST.ENVIRONMENT.PRODUCTION,
            isDevelopment: environment === CONST.ENVIRONMENT.DEV,
            adjustLedgerraLinksForEnv,
        }),
        [environment, environmentURL, adjustLedgerraLinksForEnv],
    );
}
