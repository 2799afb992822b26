import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useDefaultFundID} from '@/hooks/cards/useDefaultFundID';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toggleContinuousReconciliation} from '@/libs/actions/Card/reconciliation';
import {closeFieldErrors, inContinuousReconciliation} from '@/libs/actions/settings';
import {getLastFourDigits} from '@/libs/model/BankAccountUtils';
import {getConnectionNameFromRouteParam, hasIntegrationAutoSync} from '@/libs/model/PolicyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readRowMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {findSystem} from './systems';

type Params = {connection: string};

const {LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;

/** Whether the settlements of the workspace's own cards are matched with its accounting system. */
function CardReconciliation({policy, route}: WorkspacePageProps<Params>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {id, workspaceAccountID = CONST.DEFAULT_NUMBER_ID} = policy;
    const {connection} = route.params;
    const connectionName = getConnectionNameFromRouteParam(connection);
    const [reconciliation] = useKorundWithSnapshot(memberKey(LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, workspaceAccountID));
    const [reconciledConnection] = useKorundWithSnapshot(memberKey(LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, workspaceAccountID));
    const [cardSettings] = useKorundWithSnapshot(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, useDefaultFundID(id)));
    const [bankAccounts] = useKorundWithSnapshot(KORUNDKEYS.BANK_ACCOUNT_LIST);

    const isOn = !!reconciliation?.value && reconciledConnection === connectionName;
    const hasAutoSync = hasIntegrationAutoSync(policy, connectionName);
    const account = bankAccounts?.[String(cardSettings?.paymentBankAccountID)];
    const here = ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(id, connection);
    return (
        <ConnectionLayout
            testID="CardReconciliationPage"
            title={translate('workspace.connection.cardReconciliation')}
            text={connectionName && translate('workspace.connection.reconciliation.description', {connectionName})}
            isAllowed={!!connectionName && !!policy.connections?.[connectionName]}
            backTo={ROUTES.POLICY_ACCOUNTING.getRoute(id)}
        >
            <SettingSwitch
                {...readRowMarks(reconciliation ?? {})}
                onCloseError={() => closeFieldErrors(inContinuousReconciliation(workspaceAccountID), 'value')}
                title={translate('workspace.connection.reconciliation.switchTitle')}
                subtitle={translate('workspace.connection.reconciliation.switchDescription')}
                isActive={isOn}
                disabled={!hasAutoSync && !isOn}
                onToggle={(shouldBeOn) => connectionName && toggleContinuousReconciliation(workspaceAccountID, shouldBeOn, connectionName)}
            >
                <SettingRow
                    {...readRowMarks(cardSettings ?? {})}
                    description={translate('workspace.connection.reconciliation.account')}
                    title={
                        account
                            ? `${account.title ?? ''} ${getLastFourDigits(account.accountData?.accountNumber)}`.trim()
                            : translate('workspace.connection.notConfigured')
                    }
                    route={ROUTES.WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT_SETTINGS.getRoute(id, connection)}
                />
            </SettingSwitch>
            {!!connectionName && !hasAutoSync && (
                <View style={styles.ph5}>
                    <RenderHTML
                        html={translate('workspace.accounting.enableContinuousReconciliation', {
                            connectionName: CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName],
                            accountingAdvancedSettingsLink: `${environmentURL}/${findSystem(connectionName)?.getAutoSyncRoute(id, here)}`,
                        })}
                    />
                </View>
            )}
        </ConnectionLayout>
    );
}

export const CardReconciliationPage = withWorkspace<Params>(CardReconciliation, {feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED});
