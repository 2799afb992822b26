/*
 * Shows one tax rate with its errors, a switch, rows that lead to the pages for its name, value
 * and code, and a row that deletes it. Switching, deleting and dismissing an error act from here,
 * while the other changes are made on the pages behind the rows. Two separate conditions limit
 * this: an imported rate can be switched but not edited or deleted, and a default rate can be
 * edited but neither switched nor deleted.
 */
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {clearTaxRateError, deletePolicyTaxes, setPolicyTaxesEnabled} from '@/libs/actions/Policy/coding';
import {canEditTaxRate} from '@/libs/model/PolicyUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ROUTES} from '@/ROUTES';
import {DeleteEntryRow} from '../coding/DeleteEntryRow';
import {type TaxRatePageProps, withTaxRate} from './withTaxRate';

function EditTax({policy, taxCode, rate, isImported, marks}: TaxRatePageProps) {
    const {translate, localeCompare} = useLocalize();
    const styles = useThemeStyles();
    const {id} = policy;
    // Holds back the switch and the deletion alone. The rows for name, value and code depend on
    // isImported instead, so a default rate can still be renamed.
    const isDefault = !canEditTaxRate(policy, taxCode);
    const backTo = ROUTES.WORKSPACE_TAXES.getRoute(id);
    // On a plan without tax codes this address is the upgrade offer, which carries the code page
    // along as its backTo; on a higher plan it is the code page itself.
    const codeRoute = getRouteOnUpperPlan(policy, CONST.UPGRADE_FEATURE_INTRO_MAPPING.taxCodes, ROUTES.WORKSPACE_TAX_CODE.getRoute(id, taxCode));
    // The rate stores isDisabled, so the switch shows the opposite, and a rate without that field
    // counts as on. For an imported rate the routes become false, which leaves the rows with
    // nowhere to lead. The actions for switching and deleting work on lists of codes, hence the
    // arrays of one.
    return (
        <ConnectionLayout testID="WorkspaceEditTaxPage" title={rate.name} backTo={backTo}>
            <ErrorMessageRow
                errors={rate.errors}
                onDismiss={() => clearTaxRateError(id, taxCode, rate.pendingAction)}
                errorRowStyles={[styles.ph5, styles.pb3]}
            />
            <SettingSwitch
                {...marks('isDisabled')}
                title={translate('workspace.taxes.actions.enable')}
                subtitle={isDefault ? translate('workspace.taxes.defaultStaysOn') : undefined}
                isActive={!rate.isDisabled}
                disabled={isDefault}
                onToggle={(isOn) => setPolicyTaxesEnabled(policy, [taxCode], isOn)}
            />
            <SettingRow
                {...marks('name')}
                description={translate('common.name')}
                title={rate.name}
                route={!isImported && ROUTES.WORKSPACE_TAX_NAME.getRoute(id, taxCode)}
            />
            <SettingRow
                {...marks('value')}
                description={translate('workspace.taxes.value')}
                title={toLocaleDecimal(rate.value)}
                route={!isImported && ROUTES.WORKSPACE_TAX_VALUE.getRoute(id, taxCode)}
            />
            <SettingRow {...marks('code')} description={translate('workspace.taxes.taxCode')} title={taxCode} route={!isImported && codeRoute} />
            {!isImported && !isDefault && (
                <DeleteEntryRow
                    title={translate('workspace.taxes.actions.delete')}
                    prompt={translate('workspace.taxes.deleteTaxConfirmation')}
                    onDelete={() => deletePolicyTaxes(policy, [taxCode], localeCompare)}
                    backTo={backTo}
                />
            )}
        </ConnectionLayout>
    );
}

export const WorkspaceEditTaxPage = withTaxRate(EditTax);
