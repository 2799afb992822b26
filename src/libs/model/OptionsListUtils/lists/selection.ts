import type {Maybe, PersonalDetailsList} from '@/types';
import {getPersonalDetailSearchTerms} from './matching';
import {getParticipantsOption, getPolicyExpenseReportOption} from './participantRows';
import type {Option, OptionIdentity, Options} from './types';

/** A person is the same by their chat, their account or their login: somebody just invited gets another ID from the server. */
export function isSameOption(selected: OptionIdentity, option: OptionIdentity): boolean {
    return (
        (!!selected.accountID && selected.accountID === option.accountID) ||
        (!!selected.reportID && selected.reportID === option.reportID) ||
        (!!selected.login && selected.login === option.login)
    );
}

export function isReportSelected(option: OptionIdentity, selectedOptions: Maybe<readonly OptionIdentity[]>): boolean {
    return !!selectedOptions?.some((selected) => isSameOption(selected, option));
}

/** The selection without the row when it is in there, else with the row at its end. */
export function toggleOptionInSelection(selectedOptions: readonly Option[], option: Option): Option[] {
    const others = selectedOptions.filter((selected) => !isSameOption(selected, option));
    return others.length < selectedOptions.length ? others : [...others, {...option, isSelected: true, selected: true}];
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function filterSelectedOptions(options: Options, accountIDs: ReadonlySet<number>): Options {
    const isLeft = ({accountID}: Option) => !accountID || !accountIDs.has(accountID);
    return {...options, recentReports: options.recentReports.filter(isLeft), personalDetails: options.personalDetails.filter(isLeft)};
}

/** The section of the chosen rows. During a search it holds those that match and that no other section shows. */
export function formatSectionsFromSearchTerm(
    searchTerm: string,
    selectedOptions: readonly Option[],
    filteredReports: readonly Option[],
    filteredPeople: readonly Option[],
    personalDetails?: Maybe<PersonalDetailsList>,
    shouldRebuildRows = false,
    filteredWorkspaceChats: readonly Option[] = [],
): {section: {title: undefined; data: Option[]; shouldShow: boolean}} {
    const term = searchTerm.trim().toLowerCase();
    const shownElsewhere = [...filteredReports, ...filteredWorkspaceChats, ...filteredPeople];
    const isShown = (option: Option) =>
        searchTerm === '' || (getPersonalDetailSearchTerms(option).join(' ').toLowerCase().includes(term) && !isReportSelected(option, shownElsewhere));
    const rebuild = (option: Option) => (option.isPolicyExpenseChat ? getPolicyExpenseReportOption(option) : getParticipantsOption(option, personalDetails));
    const data = selectedOptions.filter(isShown).map((option) => (shouldRebuildRows ? rebuild(option) : option));
    return {section: {title: undefined, data, shouldShow: data.length > 0}};
}
