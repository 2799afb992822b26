/*
 * Edits the one setting that per diem rates share, the default category of their unit. The current
 * value is read from the policy's per diem unit, a different choice is written through the action,
 * and the pending mark and errors of that field come back around the selector. It mirrors the
 * category part of the distance settings and uses the same selector and action.
 */
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setPolicyCustomUnitDefaultCategory} from '@/libs/actions/Policy/coding';
import {inCustomUnit} from '@/libs/actions/settings';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {CategorySelector} from './CategorySelector';

/**
 * Shown only if the policy has a per diem unit and its categories are on; both are tested in
 * isAllowed, so a direct visit meets the same condition on categories as the menu entry in the
 * table of rates.
 */
function PerDiemSettings({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id, areCategoriesEnabled} = policy;
    const unit = getPerDiemCustomUnit(policy);
    // The fallbacks serve the renders without a unit, where the hooks and marks still run although
    // the page isn't allowed.
    const {customUnitID = '', defaultCategory = ''} = unit ?? {};
    // Asks for the marks of defaultCategory alone, so errors on single rates of the same unit
    // don't appear here. Choosing the current category again writes nothing.
    const {pendingAction, errors, onCloseError} = readMarks(unit, inCustomUnit(id, customUnitID))('defaultCategory');
    return (
        <ConnectionLayout
            testID="WorkspacePerDiemSettingsPage"
            title={translate('common.settings')}
            isAllowed={!!unit && !!areCategoriesEnabled}
            needsConnection
            backTo={ROUTES.WORKSPACE_PER_DIEM.getRoute(id)}
        >
            <OfflineWithFeedback pendingAction={pendingAction}>
                <CategorySelector
                    policyID={id}
                    label={translate('workspace.perDiem.defaultCategory')}
                    defaultValue={defaultCategory}
                    setNewCategory={(category) => category !== defaultCategory && setPolicyCustomUnitDefaultCategory(id, customUnitID, category)}
                />
            </OfflineWithFeedback>
            <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
        </ConnectionLayout>
    );
}

export const WorkspacePerDiemSettingsPage = withWorkspace(PerDiemSettings, {feature: CONST.POLICY.MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED});
