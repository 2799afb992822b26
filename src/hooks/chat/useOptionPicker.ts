import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {searchInServer} from '@/libs/actions/Report';
import {
    formatSectionsFromSearchTerm,
    type GetOptionsConfig,
    getEmptyOptions,
    getHeaderMessage,
    getSearchValueForPhoneOrEmail,
    getValidOptions,
    isReportSelected,
    type Option,
    type OptionList,
    orderPersonalDetailsOptions,
} from '@/libs/model/OptionsListUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import type {OptionData} from '@/types';

/** More than the tallest window shows. */
const ROWS_PER_PAGE = 40;

export type OptionPickerConfig = Omit<GetOptionsConfig, 'maxElements' | 'searchString' | 'selectedOptions'> & {
    /** People of the phone's address book. */
    contactOptions?: readonly OptionData[];
    /** The server is asked for what the device doesn't know. On by default. */
    shouldSearchInServer?: boolean;
    /** Another page covers the picker. It stays as it is meanwhile: each change of the store would cost a search and new rows that nobody sees. */
    isCovered?: boolean;
};

function addContacts(options: OptionList, contacts: readonly OptionData[]): OptionList {
    const unknown = contacts.filter(({login}) => !getPersonalDetailByLogin(login));
    if (unknown.length === 0) {
        return options;
    }
    const rows = unknown.map((contact) => ({...contact, keyForList: contact.keyForList ?? String(contact.accountID), isDisabled: !!contact.isDisabled}));
    return {...options, personalDetails: orderPersonalDetailsOptions([...options.personalDetails, ...rows])};
}

/** The chosen rows come first whenever the list is another one: opened, searched or come back to. Until then a row stays under the finger that ticks it. */
function useFirstRows(selectedOptions: readonly Option[], searchTerm: string, isListed: boolean, isCovered: boolean): readonly Option[] {
    const [list, setList] = useState({searchTerm, isListed, isCovered, firstRows: selectedOptions});
    if (list.searchTerm !== searchTerm || list.isListed !== isListed || list.isCovered !== isCovered) {
        setList({searchTerm, isListed, isCovered, firstRows: isCovered ? list.firstRows : selectedOptions});
    }
    useSceneChange(searchTerm);
    return list.firstRows;
}

/** By its own name, and not only by what stands beneath it. */
function isFoundByName({text}: Option, searchTerm: string): boolean {
    const name = StringUtils.normalize(text ?? '');
    return StringUtils.normalize(searchTerm)
        .split(' ')
        .every((word) => name.includes(word));
}

/** Local rows come with each key. The server is asked when the typing pauses, and its answer joins them through the store. */
function useServerSearch(searchText: string): boolean {
    const [isSearching = false] = useKorund(KORUNDKEYS.IS_SEARCHING_FOR_REPORTS);
    useEffect(() => {
        if (!searchText) {
            return;
        }
        const timer = setTimeout(() => searchInServer(searchText), CONST.TIMING.SEARCH_OPTION_LIST_DEBOUNCE_TIME);
        return () => clearTimeout(timer);
    }, [searchText]);
    return isSearching && !!searchText;
}

/** A search field over a list of entries: the rows for what is typed, page by page, in their sections. The list is null while it is on its way. */
export function useOptionPicker(list: OptionList | null, selectedOptions: readonly Option[], givenConfig: OptionPickerConfig) {
    const {translate} = useLocalize();
    // Callers write their settings in place. Equal ones must not start the search anew.
    const config = useComputed(() => givenConfig, [givenConfig]);
    const {contactOptions = CONST.EMPTY_ARRAY, shouldSearchInServer = true, isCovered = false} = config;
    const [{searchTerm, maxElements}, setSearch] = useState({searchTerm: '', maxElements: ROWS_PER_PAGE});
    const setSearchTerm = (text: string) => setSearch({searchTerm: text, maxElements: ROWS_PER_PAGE});
    const isSearchingInServer = useServerSearch(shouldSearchInServer ? getSearchValueForPhoneOrEmail(searchTerm) : '');

    const options = useComputed(() => list && addContacts(list, contactOptions), [list, contactOptions]);
    const firstRows = useFirstRows(selectedOptions, searchTerm, !!options, isCovered);
    const foundOptions = useComputed(
        () =>
            options && !isCovered
                ? getValidOptions(options, {includeUserToInvite: true, ...config, selectedOptions: firstRows, searchString: searchTerm, maxElements})
                : undefined,
        [options, isCovered, config, firstRows, searchTerm, maxElements],
    );
    const [lastFoundOptions, setLastFoundOptions] = useState(foundOptions);
    if (foundOptions && foundOptions !== lastFoundOptions) {
        setLastFoundOptions(foundOptions);
    }
    const shownOptions = foundOptions ?? lastFoundOptions;
    const availableOptions = shownOptions ?? getEmptyOptions();

    const {recentReports, personalDetails, workspaceChats = [], selfDMChat, userToInvite} = availableOptions;
    const mark = (rows: readonly Option[]) =>
        rows.map((row) => {
            const isSelected = isReportSelected(row, selectedOptions);
            return !!row.isSelected === isSelected ? row : {...row, isSelected};
        });
    const offeredRows = [...workspaceChats, ...(selfDMChat ? [selfDMChat] : []), ...recentReports, ...personalDetails, ...(userToInvite ? [userToInvite] : [])];
    // A chosen row that has its place nowhere in the list would be lost from sight.
    const unlistedRows = selectedOptions.filter((row) => !isReportSelected(row, firstRows) && !isReportSelected(row, offeredRows));
    const rowsOnTop = config.includeSelectedOptions ? [] : [...firstRows, ...unlistedRows];
    const topRows = mark(formatSectionsFromSearchTerm(getSearchValueForPhoneOrEmail(searchTerm), rowsOnTop, recentReports, personalDetails).section.data);
    const workspaces = {title: translate('workspace.common.workspace'), data: mark(workspaceChats)};
    // Whoever types a person's name means that person, and not a workspace that "submits to" them: the Enter key takes the first row.
    const areWorkspacesMeant = workspaceChats.some((row) => isFoundByName(row, searchTerm));
    const foundSections = [
        {title: undefined, data: topRows},
        ...(areWorkspacesMeant ? [workspaces] : []),
        {title: translate('workspace.invoices.paymentMethods.personal'), data: mark(selfDMChat ? [selfDMChat] : [])},
        {title: translate('common.recents'), data: mark(recentReports)},
        {title: translate('common.contacts'), data: mark(personalDetails)},
        ...(areWorkspacesMeant ? [] : [workspaces]),
    ].filter(({data}) => data.length > 0);
    const sections = userToInvite ? [...foundSections, {title: undefined, data: mark([userToInvite])}] : foundSections;
    const headerMessage = shownOptions ? getHeaderMessage(foundSections.length > 0, !!userToInvite, searchTerm.trim()) : '';

    const onListEndReached = () => {
        if (recentReports.length + personalDetails.length >= maxElements) {
            setSearch((search) => ({...search, maxElements: search.maxElements + ROWS_PER_PAGE}));
        }
    };

    return {
        searchTerm,
        setSearchTerm,
        availableOptions,
        /** What was chosen when the list was opened or searched, and stands at its top. */
        firstRows,
        sections,
        headerMessage,
        onListEndReached,
        /** For a `SelectionListWithSections`. */
        listProps: {
            sections,
            headerMessage,
            textInputLabel: translate('selectionList.nameEmailOrPhoneNumber'),
            textInputValue: searchTerm,
            onChangeText: setSearchTerm,
            onEndReached: onListEndReached,
            showLoadingPlaceholder: !shownOptions,
            shouldUseUserSkeletonView: true,
            isLoadingNewOptions: isSearchingInServer,
        },
    };
}
