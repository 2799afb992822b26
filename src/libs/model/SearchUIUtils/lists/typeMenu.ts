import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {DefaultCardFeeds} from '@/libs/model/CardUtils/texts/feedsForDisplay';
import {getGroupPaidPoliciesWithExpenseChatEnabled} from '@/libs/model/PolicyUtils/facts/selection';
import {getSuggestedSearchesVisibility, TODO_SEARCH_KEYS} from '@/libs/model/SuggestedSearchUtils/facts/visibility';
import {getDefaultToDo} from '@/libs/model/SuggestedSearchUtils/verdicts/defaultQuery';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {SavedSearch, SearchKey} from '@/types';
import {getSuggestedSearches, type SuggestedSearch} from './suggestedSearches';

const {SEARCH_KEYS: KEY} = CONST.SEARCH;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const EMPTY_TEXTS = {
    [KEY.SUBMIT]: 'emptySubmitResults',
    [KEY.APPROVE]: 'emptyApproveResults',
    [KEY.PAY]: 'emptyPayResults',
    [KEY.EXPORT]: 'emptyExportResults',
    [KEY.STATEMENTS]: 'emptyStatementsResults',
    [KEY.UNAPPROVED_CASH]: 'emptyUnapprovedResults',
    [KEY.UNAPPROVED_CARD]: 'emptyUnapprovedResults',
    [KEY.RECONCILIATION]: 'emptyStatementsResults',
} as const;

type EmptyTexts = `search.searchResults.${(typeof EMPTY_TEXTS)[keyof typeof EMPTY_TEXTS]}`;

export type SearchTypeMenuItem = SuggestedSearch & {
    /** What shows when the search finds nothing. */
    emptyState?: {
        title: `${EmptyTexts}.title`;
        subtitle: `${EmptyTexts}.subtitle`;
        buttons?: {success: boolean; buttonText: 'report.newReport.createExpense'; buttonAction: () => void}[];
    };
};

export type SearchTypeMenuSection = {
    translationPath: 'common.todo' | 'workspace.common.accounting' | 'search.savedSearchesMenuItemTitle' | 'common.explore';
    /** None in the section of saved searches: the menu fills that from the store. */
    menuItems: SearchTypeMenuItem[];
};

/** @param onCreateExpense what the button of the empty submit search does */
export function createTypeMenuSections(feeds: DefaultCardFeeds, isOffline: boolean, onCreateExpense: () => void): SearchTypeMenuSection[] {
    const policies = getAllPolicies();
    const suggested = getSuggestedSearches(getCurrentUserAccountID(), feeds.defaultCardFeed?.id);
    const isVisible = getSuggestedSearchesVisibility(getCurrentUserEmail(), feeds.cardFeedsByPolicy, policies, feeds.defaultLedgerraCard);
    const canCreateExpense = getGroupPaidPoliciesWithExpenseChatEnabled(policies).length > 0;
    const toItem = (key: keyof typeof EMPTY_TEXTS): SearchTypeMenuItem => ({
        ...suggested[key],
        emptyState: {
            title: `search.searchResults.${EMPTY_TEXTS[key]}.title`,
            subtitle: `search.searchResults.${EMPTY_TEXTS[key]}.subtitle`,
            ...(key === KEY.SUBMIT &&
                canCreateExpense && {buttons: [{success: true, buttonText: 'report.newReport.createExpense', buttonAction: onCreateExpense}]}),
        },
    });
    const toSection = (translationPath: SearchTypeMenuSection['translationPath'], keys: readonly (keyof typeof EMPTY_TEXTS)[]) => {
        const menuItems = keys.filter((key) => isVisible[key]).map(toItem);
        return menuItems.length > 0 ? [{translationPath, menuItems}] : [];
    };
    const hasSaved = Object.values(Korund.get(KORUNDKEYS.SAVED_SEARCHES) ?? {}).some((search) => search && (isOffline || search.pendingAction !== DELETE));
    return [
        ...toSection('common.todo', TODO_SEARCH_KEYS),
        ...toSection('workspace.common.accounting', [KEY.STATEMENTS, KEY.UNAPPROVED_CASH, KEY.UNAPPROVED_CARD, KEY.RECONCILIATION]),
        ...(hasSaved ? [{translationPath: 'search.savedSearchesMenuItemTitle' as const, menuItems: []}] : []),
        {translationPath: 'common.explore', menuItems: [suggested[KEY.EXPENSES], suggested[KEY.REPORTS], suggested[KEY.CHATS]]},
    ];
}

/** The to-do that the reports tab opens with. */
export function getDefaultActionableSearchMenuItem<Item extends {key: SearchKey}>(menuItems: readonly Item[]): Item | undefined {
    const toDo = getDefaultToDo();
    return menuItems.find(({key}) => key === toDo);
}

/** @param key the hash under which the search is saved */
export function createBaseSavedSearchMenuItem({query, pendingAction}: SavedSearch, key: string, title: string, focused: boolean) {
    return {
        key,
        title,
        hash: key,
        query,
        focused,
        pendingAction,
        disabled: pendingAction === DELETE,
        shouldShowRightComponent: true,
        shouldIconUseAutoWidthStyle: true,
    };
}
