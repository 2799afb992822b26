/*
 * Lets a person choose other admins and share one bank account with them. The admins come from a
 * stored record, are turned into rows by getAdminList and filtered by the search; the chosen
 * logins are kept apart from the rows, so a choice outlives a change of search. Submitting sends
 * the chosen logins with the account from the route, and success is read from the same record,
 * which swaps the list for a confirmation. That record is cleared on the way in and on the way
 * out.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useDebouncedState} from '@/hooks/react/useDebouncedState';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearShareBankAccount, openBankAccountSharePage, shareBankAccount} from '@/libs/actions/BankAccounts';
import {getSearchValueForPhoneOrEmail} from '@/libs/model/OptionsListUtils';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {Maybe, ShareBankAccount as ShareRecord} from '@/types';

const backToWallet = () => Navigation.goBack(ROUTES.SETTINGS_WALLET);

/** Who can be chosen, and is found by what was typed. */
export function getAdminList(admins: Maybe<ShareRecord['admins']>, selected: readonly string[], searchTerm: string) {
    // The login is the row's key as well as the value that is selected and later sent. It also
    // stands in for a missing or empty display name, so such a row shows it twice.
    const rows = (admins ?? []).map(({accountID, avatar, displayName, login = ''}) => ({
        keyForList: login,
        text: displayName || login,
        alternateText: login,
        isSelected: selected.includes(login),
        icons: [{id: accountID, source: avatar ?? LedgerraIcons.FallbackAvatar, name: displayName || login, type: CONST.ICON_TYPE_AVATAR}],
        login,
        accountID,
    }));
    // The term is normalised first, and the check is made on the result: if nothing is left of it,
    // the rows come back unfiltered.
    const wanted = getSearchValueForPhoneOrEmail(searchTerm).toLowerCase();
    return wanted ? tokenizedSearch(rows, wanted, ({text = '', alternateText = ''}) => [text, alternateText]) : rows;
}

/** All that are shown, or none of them when they are chosen already. Others stay as they are. */
export function toggleAll(shown: readonly string[], selected: readonly string[]): string[] {
    // With 'a' and 'b' shown and 'b' and 'c' selected, 'a' is missing, so the result is b, c, a. A
    // second call finds both shown ones selected and takes them out, which leaves c, though c is
    // not on the screen. With nothing shown the selection keeps its content.
    const areAllSelected = shown.length > 0 && shown.every((login) => selected.includes(login));
    return areAllSelected ? selected.filter((login) => !shown.includes(login)) : [...selected, ...shown.filter((login) => !selected.includes(login))];
}

/** Lets other admins pay from an account. */
export function ShareBankAccount({route}: {route: {params: {bankAccountID: string}}}) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [record] = useKorund(KORUNDKEYS.SHARE_BANK_ACCOUNT);
    const [isLoading] = useKorund(KORUNDKEYS.IS_LOADING_SHARE_BANK_ACCOUNTS);
    const [searchTerm, debouncedSearchTerm, setSearchTerm] = useDebouncedState('');
    const [selected, setSelected] = useState<readonly string[]>([]);
    const [hasAlert, setHasAlert] = useState(false);
    const isDone = !!record?.shouldShowSuccess;
    useSceneChange(isDone);
    // This effect has to stand before the one that opens the page. Effects run in the order they
    // are declared, so the old record is cleared before new data is asked for, and not after.
    useEffect(() => {
        // What an earlier visit has left behind may be about another account.
        clearShareBankAccount();
        return clearShareBankAccount;
    }, []);
    // Asks for the admins on mount if there is a connection, and again each time the connection
    // comes back.
    useEffect(() => {
        if (!isOffline) {
            openBankAccountSharePage();
        }
    }, [isOffline]);

    // Each change of the choice goes through here, so that the request to choose somebody
    // disappears as soon as a row is touched.
    const select = (logins: readonly string[]) => {
        setHasAlert(false);
        setSelected(logins);
    };
    const admins = record?.admins;
    // The rows follow the debounced term while the input shows what is typed at once, so the list
    // may lag a little behind the text.
    const rows = getAdminList(admins, selected, debouncedSearchTerm);
    const shown = rows.map(({login}) => login);
    const submit = () => {
        // An empty choice is answered with an alert instead of a disabled button. While it is up,
        // it hides any error from the record.
        if (selected.length === 0) {
            setHasAlert(true);
        } else {
            // Sends the whole selection, including logins that the present search hides. The route
            // holds the ID as text, hence the conversion, and the readonly list is copied into a
            // new array.
            shareBankAccount(Number(route.params.bankAccountID), [...selected]);
        }
    };
    const renderContent = () => {
        if (isDone) {
            return (
                <ConfirmationPage
                    heading={translate('walletPage.share.done')}
                    description={translate('walletPage.share.doneDescription')}
                    shouldShowButton
                    buttonText={translate('common.done')}
                    onButtonPress={backToWallet}
                />
            );
        }
        // Loading is over just when the flag is exactly false. While it is still undefined, before
        // any answer, the indicator is shown and not the page that says there is nobody.
        if (!admins && isLoading !== false) {
            return <FullScreenLoadingIndicator />;
        }
        // Reached with an empty list, or with no list once loading has ended. A search that finds
        // nobody does not end here, because the unfiltered admins are counted; the list stays and
        // says so in its header.
        if (!admins?.length) {
            return <EmptyPage title={translate('walletPage.share.nobody')} subtitle={translate('walletPage.share.nobodyDescription')} />;
        }
        return (
            <SelectionListWithSections
                sections={[{data: rows}]}
                ListItem={UserListItem}
                canSelectMultiple
                onSelectRow={({keyForList: login}) => select(selected.includes(login) ? selected.filter((other) => other !== login) : [...selected, login])}
                onSelectAll={() => select(toggleAll(shown, selected))}
                textInputLabel={translate('common.search')}
                textInputValue={searchTerm}
                onChangeText={setSearchTerm}
                headerMessage={rows.length === 0 ? translate('common.noResultsFound') : undefined}
                footerContent={
                    <FormAlertWithSubmitButton
                        buttonText={translate('common.share')}
                        message={hasAlert ? translate('walletPage.share.chooseSomebody') : getLatestErrorMessage(record)}
                        isLoading={!!record?.isLoading}
                        onSubmit={submit}
                    />
                }
            />
        );
    };
    // A connection is needed for choosing and sending, but no longer once the confirmation is
    // shown.
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
            <PanelPage testID="ShareBankAccount" title={translate('walletPage.shareBankAccount')} onBackButtonPress={backToWallet} needsConnection={!isDone}>
                {renderContent()}
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}
