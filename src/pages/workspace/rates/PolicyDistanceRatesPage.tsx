/*
 * Lists the distance rates of a workspace in a table where they can be switched, deleted, opened
 * and added, one by one or in bulk. Rates become plain rows keyed by their rate ID, and the
 * handlers use that key to find the rate in the unit again. Switching off and deleting go through
 * findRateObstacle, which can turn the action into a notice. The unit is read from the policy on
 * each render and may be absent, so the handlers that write check for it first.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {
    clearCreateDistanceRateItemAndError,
    clearDeleteDistanceRateError,
    clearPolicyDistanceRateErrorFields,
    deletePolicyDistanceRates,
    openPolicyDistanceRatesPage,
    setPolicyDistanceRatesEnabled,
} from '@/libs/actions/Policy/rules';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {readRowMarks} from '@/pages/frames/readMarks';
import {TablePage, type TableRow} from '@/pages/frames/TablePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {describePrice, findRateObstacle, isRateLeft} from './distanceRates';

const PICTURES = ['Car'] as const;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

function useRateRows(policy: Policy): TableRow[] {
    const {translate} = useLocalize();
    const unit = getDistanceRateCustomUnit(policy);
    if (!unit) {
        return [];
    }
    // The key of the rates object becomes the key of the row, and the callbacks of the table
    // depend on this: they index unit.rates with it. The rows keep the order of the object's
    // entries.
    return Object.entries(unit.rates).map(([rateID, rate]) => {
        const {errors, pendingAction} = readRowMarks(rate);
        // The pending action is the first one found of three: the rate's own, then a pending
        // change to the unit's attributes, then the adding of the whole policy. So a rate without
        // a mark still shows as pending while the distance unit changes. Disabling looks at the
        // rate's own deletion alone, so a change that concerns the whole unit doesn't block the
        // rows.
        return {
            keyForList: rateID,
            text: rate.name ?? '',
            alternateText: describePrice(rate, unit, translate),
            isOn: !!rate.enabled,
            isSwitchLocked: !!rate.enabled && !isRateLeft(unit, [rateID]),
            isDisabled: rate.pendingAction === DELETE,
            pendingAction: pendingAction ?? unit.pendingFields?.attributes ?? (policy.pendingAction === ADD ? ADD : undefined),
            errors,
        };
    });
}

/** What the workspace pays for a distance. */
function DistanceRates({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {Car} = useMemoizedLazyIllustrations(PICTURES);
    const {id} = policy;
    const unit = getDistanceRateCustomUnit(policy);
    // Runs when the page opens and again if it is shown for another policy, not on other changes
    // to the policy.
    useEffect(() => openPolicyDistanceRatesPage(id), [id]);

    const setEnabled = (rateIDs: readonly string[], enabled: boolean) => {
        if (unit) {
            // An ID that is no longer among the rates is dropped: for the IDs a, b and c with b
            // gone, the list holds copies of a and c with the new flag. Copies are made because
            // the stored rates must not be altered in place.
            const changed = rateIDs.flatMap((rateID) => (unit.rates[rateID] ? [{...unit.rates[rateID], enabled}] : []));
            setPolicyDistanceRatesEnabled(id, unit, changed);
        }
    };
    const closeError = ({keyForList, pendingAction}: TableRow) => {
        if (!unit) {
            return;
        }
        // A row still marked as being added goes through the clearing of a failed creation. The
        // return matters, as the calls below are for rates that existed before.
        if (pendingAction === ADD) {
            clearCreateDistanceRateItemAndError(id, unit.customUnitID, keyForList);
            return;
        }
        // The row doesn't tell whether its error came from a deletion or from a field, so both
        // kinds are cleared.
        clearDeleteDistanceRateError(id, unit.customUnitID, keyForList);
        // The names of the failed fields are taken from the rate itself. If the rate is gone or
        // has no such errors, no names are passed on.
        clearPolicyDistanceRateErrorFields(id, unit.customUnitID, keyForList, ...Object.keys(unit.rates[keyForList]?.errorFields ?? {}));
    };

    return (
        <TablePage
            testID="PolicyDistanceRatesPage"
            title={translate('workspace.common.distanceRates')}
            icon={Car}
            text={translate('workspace.distanceRates.subtitle')}
            rows={useRateRows(policy)}
            searchLabel={translate('workspace.distanceRates.findRate')}
            empty={{title: translate('workspace.distanceRates.empty'), subtitle: translate('workspace.distanceRates.subtitle')}}
            switches={{
                label: translate('workspace.distanceRates.enableRate'),
                // The count goes along so that the translation can choose between the singular and
                // the plural.
                getText: (isOn, count) => translate(isOn ? 'workspace.distanceRates.enableRates' : 'workspace.distanceRates.disableRates', {count}),
                onChange: setEnabled,
                // Tells why a locked switch doesn't move. The obstacle is worked out afresh for
                // this single row, and nothing is shown if there is none by now.
                onLocked: ({keyForList}) => {
                    const notice = findRateObstacle(unit, [keyForList], translate);
                    if (notice) {
                        showConfirmModal(notice);
                    }
                },
                // Switching on never has an obstacle. Switching off is judged for the whole
                // selection together, since rates that could each go alone may not all go at once.
                findObstacle: (rateIDs, isOn) => (isOn ? undefined : findRateObstacle(unit, rateIDs, translate)),
            }}
            listBulkActions={(selected) => {
                const rateIDs = selected.map(({keyForList}) => keyForList);
                // Judged over all selected rates at once, and used twice below: as the question to
                // show and as the reason not to delete.
                const obstacle = findRateObstacle(unit, rateIDs, translate);
                const title = translate('workspace.distanceRates.deleteRates', {count: selected.length});
                const prompt = translate('workspace.distanceRates.deletePrompt', {count: selected.length});
                // With nothing selected there is no bulk action to offer.
                return selected.length === 0
                    ? []
                    : [
                          {
                              text: title,
                              icon: 'Trashcan',
                              question: obstacle ?? {title, prompt, confirmText: translate('common.delete'), danger: true},
                              // The check is repeated here because the obstacle replaces only the
                              // question: confirming that notice must not delete anything. False
                              // is returned in that case, and also without a unit.
                              onSelect: () => (obstacle || !unit ? false : deletePolicyDistanceRates(id, unit, rateIDs)),
                          },
                      ];
            }}
            add={{text: translate('workspace.distanceRates.addRate'), route: ROUTES.WORKSPACE_CREATE_DISTANCE_RATE.getRoute(id)}}
            more={[
                {
                    text: translate('common.settings'),
                    icon: 'Gear',
                    onSelect: () => Navigation.navigate(ROUTES.WORKSPACE_DISTANCE_RATES_SETTINGS.getRoute(id)),
                },
            ]}
            onOpen={({keyForList}) => Navigation.navigate(ROUTES.WORKSPACE_DISTANCE_RATE_DETAILS.getRoute(id, keyForList))}
            onCloseError={closeError}
            backTo={ROUTES.WORKSPACE_INITIAL.getRoute(id)}
        />
    );
}

export const PolicyDistanceRatesPage = withWorkspace(DistanceRates, {feature: CONST.POLICY.MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED});
