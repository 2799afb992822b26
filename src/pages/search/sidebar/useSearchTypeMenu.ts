/*
 * Builds the entries of the search menu: their titles, icons, marks and actions. Suggested
 * searches come from the shared sections, while saved ones are read from the store and take the
 * place of their section's items. The hash of the shown search decides which entry is marked, with
 * saved searches going first. Opening an entry goes through the route, and deleting a saved one
 * goes through a confirmation.
 */
import {CONST} from '@/CONST';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useSearchTypeMenuSections} from '@/hooks/search/useSearchTypeMenuSections';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {deleteSavedSearch, getOverflowMenu, setSearchContext} from '@/libs/actions/Search';
import {buildCannedSearchQuery, buildSearchQueryJSON, buildUserReadableQueryString} from '@/libs/model/SearchQueryUtils';
import type {SearchTypeMenuItem} from '@/libs/model/SearchUIUtils';
import {createBaseSavedSearchMenuItem, SUGGESTED_SEARCH_ICONS} from '@/libs/model/SearchUIUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {ImageAsset} from '@/styles';
import type {PendingAction, SearchQueryJSON} from '@/types';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const ICONS = [...SUGGESTED_SEARCH_ICONS, 'Bookmark', 'Pencil', 'Trashcan'] as const;

/**
 * The name travels in the address beside the query.
 */
const openSearch = (query: string, name?: string) => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query, name}));

/** Asks first. Who deletes the search that is shown is led to all expenses. */
function useDeleteSavedSearch() {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {getSearchState} = useSearchActions();
    const showDeleteModal = async (hash: number) => {
        const {action} = await showConfirmModal({
            title: translate('search.deleteSavedSearch'),
            prompt: translate('search.deleteSavedSearchConfirm'),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Any answer but a confirmation, such as cancelling, leaves the search alone.
        if (action !== ModalActions.CONFIRM) {
            return;
        }
        deleteSavedSearch(hash);
        // Read after the answer and not when the question was asked, so it compares with the
        // search shown at that moment.
        if (hash === getSearchState().currentSearchHash) {
            openSearch(buildCannedSearchQuery());
        }
    };
    return {showDeleteModal};
}

/**
 * A search that is being deleted stays listed offline, with its pending state, and disappears at
 * once online. Empty records are skipped.
 */
function listSavedSearches(isOffline: boolean, shownHash: number | undefined) {
    return Object.entries(Korund.get(KORUNDKEYS.SAVED_SEARCHES) ?? {})
        .filter(([, search]) => search && (isOffline || search.pendingAction !== DELETE))
        .map(([key, search]) => {
            // A name equal to the query means that none was given, so the title is made from the
            // filters. If the query can't be parsed, the stored name serves as the title.
            const unnamed = search.name === search.query ? buildSearchQueryJSON(search.query) : undefined;
            const title = unnamed ? buildUserReadableQueryString(unnamed) : search.name;
            // Keys of a record are strings and hashes are numbers, so "123" has to become 123
            // before the comparison. The stored name is kept beside the title because opening the
            // search needs it.
            return {...createBaseSavedSearchMenuItem(search, key, title, Number(key) === shownHash), name: search.name};
        });
}

export type TypeMenuEntry = {
    /**
     * A suggested search has its own key here, a saved one its hash as text.
     */
    key: string;
    title: string;
    icon: ImageAsset | undefined;
    /** The entry is the search that is shown. */
    focused: boolean;
    onPress: () => void;
    disabled?: boolean;
    pendingAction?: PendingAction | null;
    /** Of a saved search: renaming and deleting. */
    overflowMenu?: PopoverMenuItem[];
};

/** The suggested and the saved searches by their sections. */
export function useSearchTypeMenu(queryJSON: SearchQueryJSON | undefined): {title: string; entries: TypeMenuEntry[]}[] {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {clearSelectedTransactions} = useSearchActions();
    const {typeMenuSections} = useSearchTypeMenuSections();
    const {showDeleteModal} = useDeleteSavedSearch();
    const shownHash = queryJSON?.hash;
    const saved = useComputed(() => listSavedSearches(isOffline, shownHash), [isOffline, shownHash]);
    // A saved search may resemble a suggested one. When a saved one is shown, no suggested entry
    // is marked as well.
    const isSavedShown = saved.some(({focused}) => focused);

    const toSuggestedEntry = ({key, translationPath, icon, searchQuery, similarSearchHash}: SearchTypeMenuItem): TypeMenuEntry => ({
        key,
        title: translate(translationPath),
        icon: icons[icon],
        focused: !isSavedShown && similarSearchHash === queryJSON?.similarSearchHash,
        // Clears the ticks itself, since pressing the search that is already shown leaves the hash
        // unchanged, and useShownSearch clears only for a different one.
        onPress: () => {
            clearSelectedTransactions();
            setSearchContext(false);
            openSearch(searchQuery);
        },
    });

    // The overflow menu gets the title that is on screen, while opening passes on the stored name.
    // Its hash is turned back into a number, as deleting compares it strictly with the current
    // one.
    const toSavedEntry = ({key, title, name, query, focused, disabled, pendingAction}: (typeof saved)[number]): TypeMenuEntry => ({
        key,
        title,
        focused,
        disabled,
        pendingAction,
        icon: icons.Bookmark,
        onPress: () => {
            setSearchContext(false);
            openSearch(query, name);
        },
        overflowMenu: getOverflowMenu({icons, name: title, hash: Number(key), query, translate, showDeleteModal}),
    });

    // The saved section is recognised by its translation path, and its own menuItems are not used.
    // Saved searches appear only if the shared sections include that section.
    return typeMenuSections.map(({translationPath, menuItems}) => ({
        title: translate(translationPath),
        entries: translationPath === 'search.savedSearchesMenuItemTitle' ? saved.map(toSavedEntry) : menuItems.map(toSuggestedEntry),
    }));
}
