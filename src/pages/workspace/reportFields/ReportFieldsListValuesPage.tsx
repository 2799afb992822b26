/*
 * Shows a field's list values as table rows and hands what the user does with them back to
 * useListValues. Rows are keyed by the value's text, while the hook's setEnabled and remove take
 * positions, so toIndexes translates between the two. Without a reportFieldID in the route the
 * page serves a field that is still being made, and going back leads to the create page instead of
 * the field's settings. Imported lists can be switched on and off here, but get neither the add
 * button nor the bulk delete.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {TablePage} from '@/pages/frames/TablePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {useListValues} from './listValues';

/** The values that members choose from on their reports. */
function ListValues({policy, route}: WorkspacePageProps<{reportFieldID?: string}>) {
    const {translate} = useLocalize();
    const {id} = policy;
    // Missing when the create page opens this list, as that page navigates with the workspace ID
    // alone.
    const {reportFieldID} = route.params;
    // disabled runs parallel to values: the flag at index 2 belongs to the value at index 2, and a
    // missing flag counts as enabled.
    const {values, disabled, isThere, isImported, remove, setEnabled} = useListValues(policy, reportFieldID);
    // Drops names that are no longer in the list, for which indexOf gives -1. With values A, B, C,
    // the names C and X become [2, -1] and then [2].
    const toIndexes = (names: readonly string[]) => names.map((name) => values.indexOf(name)).filter((index) => index >= 0);
    return (
        <TablePage
            testID="ReportFieldsListValuesPage"
            title={translate('workspace.reportFields.listValues')}
            text={translate('workspace.reportFields.listInputSubtitle')}
            isAllowed={isThere}
            rows={values.map((name, index) => ({keyForList: name, text: name, isOn: !disabled[index]}))}
            searchLabel={translate('common.search')}
            empty={{
                title: translate('workspace.reportFields.emptyReportFieldsValues.title'),
                subtitle: translate('workspace.reportFields.emptyReportFieldsValues.subtitle'),
            }}
            switches={{
                label: translate('workspace.reportFields.enableValue'),
                getText: (isOn, count) => {
                    const [one, several] = isOn
                        ? (['workspace.reportFields.enableValue', 'workspace.reportFields.enableValues'] as const)
                        : (['workspace.reportFields.disableValue', 'workspace.reportFields.disableValues'] as const);
                    // A count of 0 takes the plural text too.
                    return translate(count === 1 ? one : several);
                },
                onChange: (names, isOn) => setEnabled(toIndexes(names), isOn),
            }}
            listBulkActions={(selected) => {
                const isSingle = selected.length === 1;
                const text = translate(isSingle ? 'workspace.reportFields.deleteValue' : 'workspace.reportFields.deleteValues');
                const prompt = translate(isSingle ? 'workspace.reportFields.deleteValuePrompt' : 'workspace.reportFields.deleteValuesPrompt');
                // An empty array means that there is nothing to offer, either because the list is
                // imported or because no row is selected.
                return isImported || selected.length === 0
                    ? []
                    : [
                          {
                              text,
                              icon: 'Trashcan',
                              question: {title: text, prompt, confirmText: translate('common.delete'), danger: true},
                              // Positions are looked up when the action runs, from the keys of the
                              // selected rows.
                              onSelect: () => remove(toIndexes(selected.map(({keyForList}) => keyForList))),
                          },
                      ];
            }}
            add={
                isImported
                    ? undefined
                    : {text: translate('workspace.reportFields.addValue'), route: ROUTES.WORKSPACE_REPORT_FIELDS_ADD_VALUE.getRoute(id, reportFieldID)}
            }
            onOpen={({keyForList}) =>
                Navigation.navigate(ROUTES.WORKSPACE_REPORT_FIELDS_VALUE_SETTINGS.getRoute(id, values.indexOf(keyForList), reportFieldID))
            }
            backTo={reportFieldID ? ROUTES.WORKSPACE_REPORT_FIELDS_SETTINGS.getRoute(id, reportFieldID) : ROUTES.WORKSPACE_CREATE_REPORT_FIELD.getRoute(id)}
        />
    );
}

export const ReportFieldsListValuesPage = withWorkspace(ListValues, {feature: CONST.POLICY.MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED});
