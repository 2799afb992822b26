/*
 * Edits what the distance rates of a workspace share: the unit of length, the default category and
 * whether tax is tracked. The values come from the policy's distance unit, and each change goes
 * out through an action of its own, with pending marks and errors shown beside the field. Changing
 * the unit of length has a further step, in which the user is told about the existing rates and
 * may be taken back to their list. The category needs categories to be on for the policy, and the
 * tax switch needs tax tracking.
 */
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setPolicyCustomUnitDefaultCategory} from '@/libs/actions/Policy/coding';
import {enableDistanceRequestTax} from '@/libs/actions/Policy/features';
import {setPolicyDistanceRatesUnit} from '@/libs/actions/Policy/rules';
import {inCustomUnit} from '@/libs/actions/settings';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {DistanceUnit} from '@/types';
import {CategorySelector} from './CategorySelector';
import {UnitSelector} from './UnitSelector';
import {useRatesKept} from './useRatesKept';

/** What all distances of the workspace have in common. */
function DistanceRatesSettings({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const tellOfRates = useRatesKept();
    const {id, areCategoriesEnabled, tax} = policy;
    const unit = getDistanceRateCustomUnit(policy);
    // The fallbacks let the marks and handlers be set up even when the policy has no distance
    // unit. The layout is then not allowed to show the page, through isAllowed.
    const {customUnitID = '', attributes, defaultCategory = ''} = unit ?? {};
    const marks = readMarks(unit, inCustomUnit(id, customUnitID));
    // The length unit has no marks of its own here: it is kept inside attributes, so its pending
    // state and errors are those of the attributes as a whole.
    const [unitMarks, categoryMarks] = [marks('attributes'), marks('defaultCategory')];
    const ratesPage = ROUTES.WORKSPACE_DISTANCE_RATES.getRoute(id);
    const changeUnit = async (newUnit: DistanceUnit) => {
        // Choosing the unit that is already set ends here, so it causes neither a write nor the
        // message about the rates.
        if (!unit || newUnit === attributes?.unit) {
            return;
        }
        // Both levels are spread, so the rates and the other attributes, such as taxEnabled, go
        // along unchanged. Passing only the new unit would leave them out of what the action
        // receives.
        setPolicyDistanceRatesUnit(id, {...unit, attributes: {...attributes, unit: newUnit}});
        // The change is written before the user is told, so the answer doesn't decide whether it
        // holds. It decides only whether to go back to the list of rates; otherwise the user stays
        // on this page.
        if (await tellOfRates(id)) {
            Navigation.goBack(ratesPage);
        }
    };
    // The category is saved only when it differs from the current one. The tax switch spreads the
    // attributes like changeUnit does, so that the length unit is passed on with it.
    return (
        <ConnectionLayout testID="PolicyDistanceRatesSettingsPage" title={translate('common.settings')} isAllowed={!!unit} backTo={ratesPage}>
            <OfflineWithFeedback pendingAction={unitMarks.pendingAction}>
                <UnitSelector label={translate('workspace.distanceRates.unit')} defaultValue={attributes?.unit} setNewUnit={changeUnit} />
            </OfflineWithFeedback>
            <ErrorMessageRow errors={unitMarks.errors} onDismiss={unitMarks.onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
            {!!areCategoriesEnabled && (
                <>
                    <OfflineWithFeedback pendingAction={categoryMarks.pendingAction}>
                        <CategorySelector
                            policyID={id}
                            label={translate('workspace.distanceRates.defaultCategory')}
                            defaultValue={defaultCategory}
                            setNewCategory={(category) => category !== defaultCategory && setPolicyCustomUnitDefaultCategory(id, customUnitID, category)}
                        />
                    </OfflineWithFeedback>
                    <ErrorMessageRow errors={categoryMarks.errors} onDismiss={categoryMarks.onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
                </>
            )}
            {!!tax?.trackingEnabled && (
                <SettingSwitch
                    {...marks('taxEnabled')}
                    title={translate('workspace.distanceRates.trackTax')}
                    subtitle={translate('workspace.distanceRates.trackTaxSubtitle')}
                    isActive={!!attributes?.taxEnabled}
                    onToggle={(taxEnabled) => enableDistanceRequestTax(id, CONST.CUSTOM_UNITS.NAME_DISTANCE, customUnitID, {...attributes, taxEnabled})}
                />
            )}
        </ConnectionLayout>
    );
}

export const PolicyDistanceRatesSettingsPage = withWorkspace(DistanceRatesSettings, {feature: CONST.POLICY.MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED});
