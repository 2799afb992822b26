/*
 * Shows one sub-rate of a per diem rate, with a row for each of its four values and a way to
 * delete it. The route names both the rate and the sub-rate, and findSubRate uses the two to get
 * the entry and its unit from the policy. The rows only display: each leads to an edit page that
 * receives the same pair of IDs. Pending state and errors are kept per rate in the unit, not per
 * sub-rate.
 */
import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {deleteWorkspacePerDiemRates} from '@/libs/actions/Policy/rules';
import {inCustomUnit} from '@/libs/actions/settings';
import {convertAmountToDisplayString} from '@/libs/text/CurrencyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {DeleteEntryRow} from '../coding/DeleteEntryRow';
import {useEntryOfPage} from '../coding/useEntryOfPage';
import {findSubRate} from './perDiemRates';

function PerDiemDetails({policy, route}: WorkspacePageProps<{rateID: string; subRateID: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id} = policy;
    const {rateID, subRateID} = route.params;
    // Looked up again only when the policy or one of the IDs changes, so other renders reuse the
    // same result.
    const {unit, subRate: stored} = useMemo(() => findSubRate(policy, rateID, subRateID), [policy, rateID, subRateID]);
    // A missing entry can come back as null, and it is turned into undefined before it goes to the
    // hook.
    const subRate = useEntryOfPage(stored ?? undefined);
    // The defaults keep the lines below working when there is no sub-rate. Such a page isn't shown
    // as a normal one, since isAllowed is then false.
    const {destination = '', subRateName = '', rate = 0, currency = ''} = subRate ?? {};
    const backTo = ROUTES.WORKSPACE_PER_DIEM.getRoute(id);
    // The field asked for is the rateID itself, because the unit keeps the marks of its rates
    // under their IDs. All sub-rates of one rate therefore share them: an error on one shows on
    // the pages of the others, and closing it closes it for all.
    const {pendingAction, errors, onCloseError} = readMarks(unit, inCustomUnit(id, unit?.customUnitID ?? ''))(rateID);
    // Each row is a description, a value and the route for editing it, in the order shown. The
    // const assertion keeps them as tuples, so that the third part is still known to be a route
    // when the rows are mapped. The description also serves as the React key and so must differ
    // from row to row.
    const rows = [
        [translate('workspace.perDiem.destination'), destination, ROUTES.WORKSPACE_PER_DIEM_EDIT_DESTINATION],
        [translate('workspace.perDiem.subrate'), subRateName, ROUTES.WORKSPACE_PER_DIEM_EDIT_SUBRATE],
        [translate('workspace.perDiem.amount'), convertAmountToDisplayString(rate, currency), ROUTES.WORKSPACE_PER_DIEM_EDIT_AMOUNT],
        [translate('common.currency'), currency, ROUTES.WORKSPACE_PER_DIEM_EDIT_CURRENCY],
    ] as const;
    return (
        <ConnectionLayout testID="WorkspacePerDiemDetailsPage" title={destination} isAllowed={!!subRate} backTo={backTo}>
            <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
            {rows.map(([description, title, page]) => (
                <SettingRow
                    key={description}
                    pendingAction={pendingAction}
                    description={description}
                    title={title}
                    route={page.getRoute(id, rateID, subRateID)}
                />
            ))}
            {!!unit && (
                <DeleteEntryRow
                    title={translate('workspace.perDiem.deleteRates', {count: 1})}
                    prompt={translate('workspace.perDiem.deletePrompt', {count: 1})}
                    onDelete={() => deleteWorkspacePerDiemRates(id, unit, [{rateID, subRateID}])}
                    backTo={backTo}
                />
            )}
        </ConnectionLayout>
    );
}

export const WorkspacePerDiemDetailsPage = withWorkspace(PerDiemDetails, {feature: CONST.POLICY.MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED});
