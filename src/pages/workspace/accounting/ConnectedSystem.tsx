import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {Section} from '@/components/kit/layout/Section';
import {ThreeDotsMenu} from '@/components/kit/menus/ThreeDotsMenu';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useRelativeTime} from '@/hooks/look/useRelativeTime';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {syncConnection} from '@/libs/actions/connections/connection';
import {closeFieldErrors, inWorkspace} from '@/libs/actions/settings';
import {getIntegrationLastSuccessfulDate} from '@/libs/model/PolicyUtils';
import {readConnectionMarks} from '@/pages/guards/withPolicyConnections';
import {StyleVariables} from '@/styles';
import type {Policy, PolicyConnectionSyncProgress} from '@/types';
import {useAccountingContext} from './AccountingContext';
import {getSynchronizationErrorMessage} from './getSynchronizationErrorMessage';
import {SystemRows} from './SystemRows';
import type {AccountingSystem} from './types';
import {mustSignInAgain, useConnectionMenu} from './useConnectionMenu';

type ConnectedSystemProps = {
    policy: Policy;
    system: AccountingSystem;
    isSyncInProgress: boolean;
    progress: PolicyConnectionSyncProgress | undefined;
};

/** How fresh the lists are, or how far a sync has come. */
function useSyncState({policy, system, isSyncInProgress, progress}: ConnectedSystemProps): string {
    const {translate, getLocalDateFromDatetime} = useLocalize();
    const lastSynced = useRelativeTime(getIntegrationLastSuccessfulDate(getLocalDateFromDatetime, policy.connections?.[system.name], progress) ?? '');
    if (isSyncInProgress) {
        const stage = progress?.stageInProgress;
        return translate(stage ? `workspace.connection.stages.${stage}` : 'workspace.connection.syncing') || translate('workspace.connection.syncing');
    }
    return lastSynced ? translate('workspace.connection.lastSynced', {date: lastSynced}) : translate('workspace.connection.neverSynced');
}

/** The accounting system of a workspace: what is connected, how fresh it is, what is wrong and what mends it. */
export function ConnectedSystem(props: ConnectedSystemProps) {
    const {policy, system, isSyncInProgress} = props;
    const {name, icon, getCompany} = system;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {startIntegrationFlow} = useAccountingContext();
    const menuItems = useConnectionMenu(policy, name, isSyncInProgress);
    const state = useSyncState(props);
    const error = getSynchronizationErrorMessage(policy, name, isSyncInProgress, translate, styles);
    const isLockedOut = mustSignInAgain(policy, name, isSyncInProgress);
    const title = translate('workspace.accounting.connectionName', {connectionName: name});
    // Set up on another computer, which has not asked for its lists.
    const isNew = !readConnectionMarks(policy, name).data;
    // A refused disconnect: the connection is still there.
    const refusal = policy.errorFields?.connections;

    return (
        <Section isCentralPane>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                <Icon src={icon} width={StyleVariables.avatarSizeNormal} height={StyleVariables.avatarSizeNormal} additionalStyles={styles.integrationIcon} />
                <View style={[styles.flex1, styles.gap0Half]}>
                    <Text role="heading" aria-level={2} style={styles.textStrong} numberOfLines={1}>
                        {title}
                    </Text>
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                        <Text role="status" style={[styles.textLabelSupporting, styles.flexShrink1]}>
                            {[getCompany?.(policy), state].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)}
                        </Text>
                        {isSyncInProgress && <ActivityIndicator />}
                    </View>
                </View>
                <View style={styles.mrn3}>
                    <ThreeDotsMenu menuItems={menuItems} />
                </View>
            </View>
            <FormHelpMessage style={styles.mt3}>{typeof error === 'string' ? <Text style={styles.formError}>{error}</Text> : error}</FormHelpMessage>
            <ErrorMessageRow errors={refusal} errorRowStyles={styles.mt3} onDismiss={() => closeFieldErrors(inWorkspace(policy.id), 'connections')} />
            {(isLockedOut || (!isSyncInProgress && (!!error || isNew))) && (
                <Button
                    success
                    text={translate(isLockedOut ? 'workspace.accounting.enterCredentials' : 'workspace.accounting.syncNow')}
                    isDisabled={isOffline}
                    onPress={() => (isLockedOut ? startIntegrationFlow({name}) : syncConnection(policy, name))}
                    style={[styles.mt3, styles.alignSelfStart]}
                />
            )}
            <SystemRows policy={policy} system={system} />
        </Section>
    );
}
