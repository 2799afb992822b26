/*
 * Shows one distance rate with its switch, its name, its price, its tax settings and a way to
 * delete it. The rate is looked up in the policy by the route's rateID, and the rows are built
 * from that one entry together with the unit it belongs to. Changes to single values happen on
 * pages of their own, which the rows lead to, while switching and deleting are done here. Both of
 * these ask findRateObstacle first, so that a rate the unit can't do without gets a notice instead
 * of a change.
 */
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {deletePolicyDistanceRates, setPolicyDistanceRatesEnabled} from '@/libs/actions/Policy/rules';
import {closeRowErrors, inCustomUnitRate} from '@/libs/actions/settings';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {convertAmountToDisplayString} from '@/libs/text/CurrencyUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import {DeleteEntryRow} from '../coding/DeleteEntryRow';
import {useEntryOfPage} from '../coding/useEntryOfPage';
import {describePrice, findRate, findRateObstacle, isRateLeft} from './distanceRates';

function DistanceRateDetails({policy, route}: WorkspacePageProps<{rateID: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {id, tax, taxRates} = policy;
    const {rateID} = route.params;
    const unit = getDistanceRateCustomUnit(policy);
    // This hook stands above the early return because React needs the same hooks in the same order
    // on each render. The lookup may find nothing, so undefined is a normal input here.
    const rate = useEntryOfPage(findRate(policy, rateID)?.rate);
    const backTo = ROUTES.WORKSPACE_DISTANCE_RATES.getRoute(id);
    // From here on unit and rate are both known to exist, and the handlers below rely on that
    // without checking again.
    if (!unit || !rate) {
        return <NotFoundPage onBackButtonPress={() => Navigation.goBack(backTo)} />;
    }
    // Names where in the store this rate lives. The marks of the rows and the closing of the
    // rate's own errors both use it, so they point at the same entry.
    const place = inCustomUnitRate(id, unit.customUnitID, rateID);
    const marks = readMarks(rate, place);
    // A rate waiting for its deletion stays visible, but its switch is disabled, its rows get no
    // route and the delete row is gone, so it can't be changed any more.
    const isDeleted = rate.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    // Concerns an enabled rate alone: a rate that is off shows no lock, since switching on is
    // never held back in setEnabled.
    const isLocked = !!rate.enabled && !isRateLeft(unit, [rateID]);
    // Both the policy's tax tracking and the unit's own tax setting must be on. With either one
    // off, the two tax rows are left out, though the attributes remain in the rate.
    const hasTax = !!tax?.trackingEnabled && !!unit.attributes?.taxEnabled;
    // The claimable part is a fraction of the rate, not an amount. The row multiplies the two: a
    // stored rate of 70 with a part of 0.5 is shown as the amount for 35. With no attributes the
    // part counts as 0.
    const {taxRateExternalID = '', taxClaimablePercentage = 0} = rate.attributes ?? {};
    // May be undefined, when the rate has no tax code or the policy no longer lists it; the row
    // then has no title.
    const taxRate = taxRates?.taxes?.[taxRateExternalID];

    const setEnabled = (enabled: boolean) => {
        // Only switching off can be refused. The obstacle is looked up at the moment of the
        // toggle, and a notice takes the place of the write, so the stored value stays as it was.
        const notice = enabled ? undefined : findRateObstacle(unit, [rateID], translate);
        if (notice) {
            showConfirmModal(notice);
        } else {
            // The whole rate is sent with just the enabled flag replaced, in a list, because the
            // same action also serves the table, where several rates change at once.
            setPolicyDistanceRatesEnabled(id, unit, [{...rate, enabled}]);
        }
    };
    return (
        <ConnectionLayout testID="PolicyDistanceRateDetailsPage" title={rate.name ?? describePrice(rate, unit, translate)} backTo={backTo}>
            <ErrorMessageRow errors={rate.errors} onDismiss={() => closeRowErrors(place, rate)} errorRowStyles={[styles.ph5, styles.pb3]} />
            <SettingSwitch
                {...marks('enabled')}
                title={translate('workspace.distanceRates.enableRate')}
                isActive={!!rate.enabled}
                showLockIcon={isLocked}
                disabled={isDeleted}
                onToggle={setEnabled}
            />
            <SettingRow
                {...marks('name')}
                description={translate('common.name')}
                title={rate.name}
                route={!isDeleted && ROUTES.WORKSPACE_DISTANCE_RATE_NAME_EDIT.getRoute(id, rateID)}
            />
            <SettingRow
                {...marks('rate', 'currency')}
                description={translate('common.rate')}
                title={describePrice(rate, unit, translate)}
                route={!isDeleted && ROUTES.WORKSPACE_DISTANCE_RATE_EDIT.getRoute(id, rateID)}
            />
            {hasTax && (
                <>
                    <SettingRow
                        {...marks('taxRateExternalID')}
                        description={translate('workspace.taxes.taxRate')}
                        title={taxRate && `${taxRate.name} (${toLocaleDecimal(taxRate.value)})`}
                        route={!isDeleted && ROUTES.WORKSPACE_DISTANCE_RATE_TAX_RATE_EDIT.getRoute(id, rateID)}
                    />
                    <SettingRow
                        {...marks('taxClaimablePercentage')}
                        description={translate('workspace.distanceRates.taxReclaimableOn')}
                        title={convertAmountToDisplayString((rate.rate ?? 0) * taxClaimablePercentage, rate.currency)}
                        route={!isDeleted && ROUTES.WORKSPACE_DISTANCE_RATE_TAX_RECLAIMABLE_ON_EDIT.getRoute(id, rateID)}
                    />
                </>
            )}
            {!isDeleted && (
                <DeleteEntryRow
                    title={translate('workspace.distanceRates.deleteRates', {count: 1})}
                    prompt={translate('workspace.distanceRates.deletePrompt', {count: 1})}
                    findObstacle={() => findRateObstacle(unit, [rateID], translate)}
                    onDelete={() => deletePolicyDistanceRates(id, unit, [rateID])}
                    backTo={backTo}
                />
            )}
        </ConnectionLayout>
    );
}

export const PolicyDistanceRateDetailsPage = withWorkspace(DistanceRateDetails, {feature: CONST.POLICY.MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED});
