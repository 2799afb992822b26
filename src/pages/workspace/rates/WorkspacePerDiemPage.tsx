/*
 * Lists the per diem sub-rates of a workspace in a table, one row for each sub-rate rather than
 * for each rate. The nested rates of the unit are flattened, given their marks and sorted, and the
 * rows carry both IDs so that opening, deleting and closing errors can find their entry again.
 * Import is offered in the menu and also as the button of the empty table, both from the same
 * source of actions. Whether the settings can be reached depends on the categories of the policy.
 */
import {useEffect, useMemo} from 'react';
import {CONST} from '@/CONST';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {clearPolicyPerDiemRatesErrorFields, deleteWorkspacePerDiemRates, downloadPerDiemCSV, openPolicyPerDiemPage} from '@/libs/actions/Policy/rules';
import {getEnabledCategoriesCount} from '@/libs/model/CategoryUtils';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicyCategories} from '@/libs/records/policies';
import {convertAmountToDisplayString} from '@/libs/text/CurrencyUtils';
import {TablePage} from '@/pages/frames/TablePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {useSheetActions} from '../coding/useSheetActions';
import {getSubRatesData} from './perDiemRates';

const PICTURES = ['PerDiem'] as const;
const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** What a day of a trip is worth, at each destination. */
function PerDiem({policy}: WorkspacePageProps) {
    const {translate, localeCompare} = useLocalize();
    const {PerDiem: picture} = useMemoizedLazyIllustrations(PICTURES);
    const listSheetActions = useSheetActions();
    const {id, areCategoriesEnabled} = policy;
    const unit = getPerDiemCustomUnit(policy);
    // Counts enabled categories only, so a policy whose categories are all disabled is treated
    // like one without any.
    const hasCategories = useComputed(() => getEnabledCategoriesCount(getPolicyCategories(id)) > 0, [id]);
    // Depends on the policy's ID alone, so it runs on opening and for another policy, but not
    // after each edit.
    useEffect(() => openPolicyPerDiemPage(id), [id]);

    // Rows are keyed by the sub-rate, while pending changes and errors are looked up by the rate,
    // so all sub-rates of one rate show the same error. A sub-rate's own pending action comes
    // first, and a pending field of the rate counts as an update. Sorting is by destination and
    // then by sub-rate name: Paris with Full day and Paris with Arrival tie on the first, and
    // Arrival comes first. The sort works on the new array made by map, so the stored data isn't
    // reordered.
    const rows = useMemo(
        () =>
            getSubRatesData(Object.values(unit?.rates ?? {}))
                .map(({pendingAction, destination, subRateName, rate, currency, rateID, subRateID}) => ({
                    rateID,
                    subRateID,
                    destination,
                    subRateName,
                    rate,
                    currency,
                    keyForList: subRateID,
                    text: destination,
                    values: [subRateName, convertAmountToDisplayString(rate, currency)],
                    isDisabled: pendingAction === DELETE,
                    pendingAction: pendingAction ?? (unit?.pendingFields?.[rateID] ? UPDATE : undefined),
                    errors: unit?.errorFields?.[rateID],
                }))
                .sort((first, second) => localeCompare(first.text, second.text) || localeCompare(first.subRateName, second.subRateName)),
        [unit, localeCompare],
    );
    const importRoute = ROUTES.WORKSPACE_PER_DIEM_IMPORT.getRoute(id);
    // Asked for with the import route alone, and the first action is taken for the empty table.
    // There may be none, and then the empty table has no button.
    const [importAction] = listSheetActions({importRoute});

    return (
        <TablePage
            testID="WorkspacePerDiemPage"
            title={translate('workspace.common.perDiem')}
            icon={picture}
            text={translate('workspace.perDiem.subtitle')}
            rows={rows}
            columns={[{title: translate('workspace.perDiem.subrate')}, {title: translate('workspace.perDiem.amount'), isAmount: true}]}
            searchLabel={translate('workspace.perDiem.findRate')}
            empty={{
                title: translate('workspace.perDiem.empty'),
                subtitle: translate('workspace.perDiem.emptySubtitle'),
                button: importAction && {text: importAction.text, onPress: importAction.onSelect},
            }}
            listBulkActions={(selected) => {
                // Each selected sub-rate counts as one, so two sub-rates of the same destination
                // read as two rates in the question.
                const {length: count} = selected;
                const text = translate('workspace.perDiem.deleteRates', {count});
                const prompt = translate('workspace.perDiem.deletePrompt', {count});
                // Checking the unit here as well means that onSelect can pass it on without a
                // check of its own.
                return count === 0 || !unit
                    ? []
                    : [
                          {
                              text,
                              icon: 'Trashcan',
                              question: {title: text, prompt, confirmText: translate('common.delete'), danger: true},
                              // The rows can be handed over as they are, because each already has
                              // the rateID and subRateID that the deletion goes by.
                              onSelect: () => deleteWorkspacePerDiemRates(id, unit, selected),
                          },
                      ];
            }}
            more={[
                ...(areCategoriesEnabled && hasCategories
                    ? [
                          {
                              text: translate('common.settings'),
                              icon: 'Gear' as const,
                              // The entry is there only if categories are on and at least one is
                              // enabled, as the default category is all that those settings hold.
                              // The download listed after it is likewise left out when the table
                              // has no rows.
                              onSelect: () => Navigation.navigate(ROUTES.WORKSPACE_PER_DIEM_SETTINGS.getRoute(id)),
                          },
                      ]
                    : []),
                ...listSheetActions({importRoute, download: rows.length > 0 ? (onFailed) => downloadPerDiemCSV(id, onFailed, translate) : undefined}),
            ]}
            onOpen={({rateID, subRateID}) => Navigation.navigate(ROUTES.WORKSPACE_PER_DIEM_DETAILS.getRoute(id, rateID, subRateID))}
            onCloseError={({rateID}) => unit && clearPolicyPerDiemRatesErrorFields(id, unit.customUnitID, rateID)}
            backTo={ROUTES.WORKSPACE_INITIAL.getRoute(id)}
        />
    );
}

export const WorkspacePerDiemPage = withWorkspace(PerDiem, {feature: CONST.POLICY.MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED});
