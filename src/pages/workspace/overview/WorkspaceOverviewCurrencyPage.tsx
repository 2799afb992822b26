/*
 * Lets an admin change the currency of a workspace unless a bank account locks it, in which case
 * the current currency is shown with an explanation. A new currency is saved first; then the user
 * may be told of amounts that kept their numbers, and what they answer decides whether the page is
 * left the usual way or for another page. The page can also be opened in a forced mode, which
 * changes its note, its way back and the currencies on offer.
 */
import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {CurrencySelectionList} from '@/components/kit/pickers/CurrencySelectionList';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateGeneralSettings} from '@/libs/actions/Policy';
import {inWorkspace} from '@/libs/actions/settings';
import {isCurrencySupportedForGlobalReimbursement} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {readMarks} from '@/pages/frames/readMarks';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {hasVBASelector} from './hasVBASelector';
import {useAmountsKept} from './useAmountsKept';

/** The currency of a workspace. One that has a bank account to pay from keeps it. */
function WorkspaceCurrency({policy, route}: WorkspacePageProps<{isForcedToChangeCurrency?: string}>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const tellOfAmounts = useAmountsKept();
    const [account] = useKorundWithSnapshot(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [currencies] = useKorundWithSnapshot(KORUNDKEYS.CURRENCY_LIST);
    // Codes that global reimbursement does not support. They are hidden from the list in forced
    // mode alone, and there are none until the currency list has loaded.
    const unsupported = useMemo(() => Object.keys(currencies ?? {}).filter((code) => !isCurrencySupportedForGlobalReimbursement(code)), [currencies]);
    const {id, name, outputCurrency, achAccount} = policy;
    // The page that asked for another currency is the one to return to.
    const isForced = route.params.isForcedToChangeCurrency === 'true';
    // One object serves the page's back button and the leave helper, so both ways out lead to the
    // same place.
    const wayBack = {backTo: isForced ? undefined : ROUTES.WORKSPACE_OVERVIEW.getRoute(id)};
    const leaveAfter = useLeaveAfter(wayBack);
    const {errors, onCloseError} = readMarks(policy, inWorkspace(id))('outputCurrency');
    // Either of two records locks the currency: an open account on the policy itself, or the
    // user's reimbursement account if the selector accepts it. The policy ID is compared so that
    // an account set up for another workspace does not lock this one.
    const isLocked = achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN || (hasVBASelector(account) && account?.achData?.policyID === id);
    // The save has to come before the amounts are told: that step gets just the workspace ID, so
    // it can learn of the new currency only from the records.
    const change = async (currencyCode: string) => {
        updateGeneralSettings(id, name, currencyCode);
        const wantedPage = await tellOfAmounts(id);
        // Someone who wants to adjust the amounts is taken there once the modal is dismissed and
        // navigation is ready. The result is then false, so that the leave helper does not go back
        // on top of that.
        if (wantedPage) {
            Navigation.dismissModal();
            Navigation.isNavigationReady().then(() => Navigation.navigate(wantedPage));
        }
        return !wantedPage;
    };
    return (
        <PanelPage {...wayBack} testID="WorkspaceOverviewCurrencyPage" title={translate('common.currency')}>
            {isLocked ? (
                <EmptyPage title={outputCurrency} subtitle={translate('workspace.editor.currencyLocked')} />
            ) : (
                <>
                    <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>
                        {translate(isForced ? 'workspace.editor.currencyForced' : 'workspace.editor.currencyNote')}
                    </Text>
                    <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
                    <CurrencySelectionList
                        searchInputLabel={translate('common.search')}
                        initiallySelectedCurrencyCode={outputCurrency}
                        excludedCurrencies={isForced ? unsupported : undefined}
                        onSelect={({currencyCode}) => leaveAfter(() => (currencyCode === outputCurrency ? undefined : change(currencyCode)))}
                    />
                </>
            )}
        </PanelPage>
    );
}

export const WorkspaceOverviewCurrencyPage = withWorkspace(WorkspaceCurrency);
