/*
 * Picks what to show under a connection after a failed sync: a formatted text for refused
 * credentials, a plain string for other errors, or undefined when there is nothing to say. The
 * order of the checks matters, as the first one doesn't look at whether a sync is running.
 */
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import type {Translate} from '@/languages';
import {hasSynchronizationErrorMessage, isAuthenticationError} from '@/libs/actions/connections';
import type {ThemeStyles} from '@/styles';
import type {ConnectionName, Policy} from '@/types';

const {AUTH_HELP_LINKS, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type lets any connection name be looked up; a system without a help page gives
 * undefined, and the link is left out.
 */
const HELP_LINKS: Readonly<Record<string, string | undefined>> = AUTH_HELP_LINKS;

/** Why the last sync failed. Nothing while one is running that may still mend it; only wrong credentials stay wrong. */
export function getSynchronizationErrorMessage(
    policy: Policy,
    connectionName: ConnectionName,
    isSyncInProgress: boolean,
    translate: Translate,
    styles: ThemeStyles,
): ReactNode {
    if (isAuthenticationError(policy, connectionName)) {
        const helpLink = HELP_LINKS[connectionName];
        return (
            <Text style={styles.formError}>
                {translate('workspace.common.authenticationError', NAME_USER_FRIENDLY[connectionName])}{' '}
                {!!helpLink && (
                    <>
                        <TextLink href={helpLink} style={[styles.link, styles.textLabel]}>
                            {translate('workspace.common.learnMore')}
                        </TextLink>
                        .
                    </>
                )}
            </Text>
        );
    }
    // Only this check is told about a running sync, so it can hold back the general error but not
    // the one above.
    if (!hasSynchronizationErrorMessage(policy, connectionName, isSyncInProgress)) {
        return undefined;
    }
    // Without a stored message the default keeps "undefined" out of the text, which then ends in
    // ("").
    const {errorMessage = ''} = policy.connections?.[connectionName]?.lastSync ?? {};
    return `${translate('workspace.accounting.syncError', {connectionName})} ("${errorMessage}")`;
}
