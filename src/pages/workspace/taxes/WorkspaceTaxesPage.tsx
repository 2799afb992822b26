/*
 * Shows the workspace's tax rates as a table where they can be searched, ticked, switched, deleted
 * or opened. useTaxRows derives the rows from the policy at each render and uses the tax code as
 * the key; the table's callbacks hand that key back, and it goes on to the actions and routes. The
 * code therefore ties a row to its rate, and the name is for display and sorting. For imported
 * taxes, adding and deleting fall away, while switching stays.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {ImportedNote} from '@/components/workspace/ImportedNote';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {clearTaxRateError, deletePolicyTaxes, openPolicyTaxesPage, setPolicyTaxesEnabled} from '@/libs/actions/Policy/coding';
import {areTaxesImported, canEditTaxRate} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {readRowMarks} from '@/pages/frames/readMarks';
import {TablePage, type TableRow} from '@/pages/frames/TablePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

/**
 * Lives outside the component so that the hook gets the same array at each render. The const
 * assertion keeps the literal name in the type.
 */
const PICTURES = ['PercentSign'] as const;

/** The workspace's tax rates by name. The two defaults can be neither switched off nor deleted. */
function useTaxRows(policy: Policy): TableRow[] {
    const {translate, localeCompare} = useLocalize();
    // A policy without tax rates gives an empty record and so no rows, rather than an error.
    const {taxes = {}, defaultExternalID, foreignTaxDefault} = policy.taxRates ?? {};
    return Object.entries(taxes)
        .map(([code, rate]) => {
            const isDefault = !canEditTaxRate(policy, code);
            const isForeignDefault = code === foreignTaxDefault;
            // After the value comes at most one label. If STANDARD is both defaults, it gets the
            // plain default label; if STANDARD is the workspace default and REDUCED the foreign
            // one, each gets its own. Conditions that fail leave false in the array, which the
            // filter drops before joining, so no stray separator appears.
            const notes = [
                toLocaleDecimal(rate.value),
                code === defaultExternalID && translate(isForeignDefault ? 'common.default' : 'workspace.taxes.workspaceDefault'),
                code !== defaultExternalID && isForeignDefault && translate('workspace.taxes.foreignDefault'),
            ];
            // The marks are spread first, so the fields below win where names coincide. A default
            // rate loses its switch and its tick box but can still be opened, whereas a rate
            // waiting for deletion is disabled as a whole.
            return {
                ...readRowMarks(rate),
                keyForList: code,
                text: rate.name,
                alternateText: notes.filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `),
                isOn: !rate.isDisabled,
                isSwitchDisabled: isDefault,
                isDisabledCheckbox: isDefault,
                isDisabled: rate.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
            };
        })
        .sort((a, b) => localeCompare(a.text, b.text));
}

function Taxes({policy}: WorkspacePageProps) {
    const {translate, localeCompare} = useLocalize();
    const {PercentSign} = useMemoizedLazyIllustrations(PICTURES);
    const {id} = policy;
    const isImported = areTaxesImported(policy);
    // Runs on opening and again when the workspace changes, not on each change of the policy. The
    // arrow function returns what the action returns, and React accepts only nothing or a cleanup
    // function there.
    useEffect(() => openPolicyTaxesPage(id), [id]);

    // useTaxRows is a hook although it is called inside the JSX. It must run at each render, so it
    // cannot move behind a condition such as isImported.
    return (
        <TablePage
            testID="WorkspaceTaxesPage"
            title={translate('workspace.common.taxes')}
            icon={PercentSign}
            text={
                isImported ? (
                    <ImportedNote policy={policy} text={translate('workspace.taxes.importedFromAccountingSoftware')} />
                ) : (
                    translate('workspace.taxes.subtitle')
                )
            }
            rows={useTaxRows(policy)}
            searchLabel={translate('workspace.taxes.findTaxRate')}
            empty={{title: translate('workspace.taxes.noRates'), subtitle: translate('workspace.taxes.subtitle')}}
            switches={{
                label: translate('workspace.taxes.actions.enable'),
                getText: (isOn, count) => translate(isOn ? 'workspace.taxes.actions.enableTaxRates' : 'workspace.taxes.actions.disableTaxRates', {count}),
                onChange: (codes, isOn) => setPolicyTaxesEnabled(policy, codes, isOn),
            }}
            listBulkActions={(selected) => {
                // One ticked rate gets the singular wording, several get the plural with their
                // number. The text serves as both the menu entry and the title of the question.
                const isSingle = selected.length === 1;
                const text = translate(isSingle ? 'workspace.taxes.actions.delete' : 'workspace.taxes.actions.deleteMultiple');
                const prompt = isSingle
                    ? translate('workspace.taxes.deleteTaxConfirmation')
                    : translate('workspace.taxes.deleteMultipleTaxConfirmation', {taxAmount: selected.length});
                // The ticked rows are turned back into tax codes, which is what the action
                // expects.
                const remove = () =>
                    deletePolicyTaxes(
                        policy,
                        selected.map(({keyForList}) => keyForList),
                        localeCompare,
                    );
                // An empty list offers no bulk action at all for imported taxes.
                return isImported
                    ? []
                    : [{text, icon: 'Trashcan', question: {title: text, prompt, confirmText: translate('common.delete'), danger: true}, onSelect: remove}];
            }}
            add={isImported ? undefined : {text: translate('workspace.taxes.addRate'), route: ROUTES.WORKSPACE_TAX_CREATE.getRoute(id)}}
            more={[{text: translate('common.settings'), icon: 'Gear', onSelect: () => Navigation.navigate(ROUTES.WORKSPACE_TAXES_SETTINGS.getRoute(id))}]}
            onOpen={({keyForList}) => Navigation.navigate(ROUTES.WORKSPACE_TAX_EDIT.getRoute(id, keyForList))}
            onCloseError={({keyForList, pendingAction}) => clearTaxRateError(id, keyForList, pendingAction)}
            backTo={ROUTES.WORKSPACE_INITIAL.getRoute(id)}
        />
    );
}

export const WorkspaceTaxesPage = withWorkspace(Taxes, {feature: CONST.POLICY.MORE_FEATURES.ARE_TAXES_ENABLED});
