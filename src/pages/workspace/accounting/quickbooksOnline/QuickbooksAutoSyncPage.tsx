/*
 * Shows the auto-sync switch of QuickBooks Online, with a row for the accounting method inside it.
 * The guard withPolicyConnections supplies the policy, config and marks, and a toggle goes
 * straight to the update action, so the page keeps no state of its own.
 */
import {COMMON_CONST, CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {updateQuickbooksOnlineAutoSync} from '@/libs/actions/connections/quickbooksOnline';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {type ConnectionPageProps, withPolicyConnections} from '@/pages/guards/withPolicyConnections';
import {ROUTES} from '@/ROUTES';

const {ACCRUAL, CASH} = COMMON_CONST.INTEGRATIONS.ACCOUNTING_METHOD;

/**
 * The backTo parameter of the route is passed on both to the advanced page and to the accounting
 * method page, so the place the user came from is not lost on the way. A config without autoSync
 * counts as switched off.
 */
function AutoSync({policy: {id}, config, marks, route}: ConnectionPageProps<'quickbooksOnline'>) {
    const {translate} = useLocalize();
    // Anything but CASH, a missing method included, is shown as ACCRUAL, so the translation key
    // below is built from a known value.
    const method = config.accountingMethod === CASH ? CASH : ACCRUAL;
    return (
        <ConnectionLayout
            testID="QuickbooksAutoSyncPage"
            title={translate('workspace.accounting.autoSync')}
            backTo={ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ADVANCED.getRoute(id, route.params.backTo)}
        >
            <SettingSwitch
                {...marks('autoSync')}
                title={translate('workspace.accounting.autoSync')}
                subtitle={translate('workspace.accounting.autoSyncDescription', {connectionName: CONST.POLICY.CONNECTIONS.NAME.QBO})}
                isActive={!!config.autoSync?.enabled}
                onToggle={(enabled) => updateQuickbooksOnlineAutoSync(id, enabled)}
            >
                <SettingRow
                    {...marks('accountingMethod')}
                    description={translate('workspace.qbo.accountingMethods.label')}
                    title={translate(`workspace.qbo.accountingMethods.values.${method}`)}
                    route={ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ACCOUNTING_METHOD.getRoute(id, route.params.backTo)}
                />
            </SettingSwitch>
        </ConnectionLayout>
    );
}

export const QuickbooksAutoSyncPage = withPolicyConnections(AutoSync, 'quickbooksOnline');
