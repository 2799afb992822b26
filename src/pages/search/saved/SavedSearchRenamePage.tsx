/*
 * Renames a saved search in a side panel. The query in the route is parsed, and its hash finds the
 * stored search, whose own name, or else the name in the route, fills the field. Submitting writes
 * the name if it differs, closes the panel and opens the search under that name.
 */
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {saveSearch} from '@/libs/actions/Search';
import {buildCannedSearchQuery, buildSearchQueryJSON} from '@/libs/model/SearchQueryUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {type SearchSavedSearchRenameForm, SearchSavedSearchRenameFormInputIDs} from '@/types/form';

const {NAME} = SearchSavedSearchRenameFormInputIDs;

export function SavedSearchRenamePage({route}: {route: ScreenRoute<typeof SCREENS.SEARCH.SAVED_SEARCH_RENAME_RHP>}) {
    const {q: query = '', name} = route.params ?? {};
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    // Undefined when the query can't be read. The page is then not allowed, and save does nothing.
    const queryJSON = buildSearchQueryJSON(query || buildCannedSearchQuery());
    const [savedSearches] = useKorund(KORUNDKEYS.SAVED_SEARCHES);
    const saved = savedSearches?.[queryJSON?.hash ?? ''];
    // Without a name of its own, a search is saved under its query and shown by its filters.
    const ownName = saved?.name === saved?.query ? undefined : saved?.name;

    const save = async (values: SearchSavedSearchRenameForm) => {
        if (!queryJSON) {
            return;
        }
        // Trimmed before comparing, so " Taxis " counts as "Taxis" and is not written again.
        const newName = values[NAME].trim();
        // An emptied name is saved as the query itself, which marks the search as unnamed. For an
        // unnamed search ownName is undefined, so even the untouched default is written.
        if (!newName || newName !== ownName) {
            saveSearch({queryJSON, newName: newName || query});
        }
        Navigation.dismissModal();
        // The search is opened only after navigation reports itself ready, so that this step
        // doesn't run into the closing of the panel.
        await Navigation.isNavigationReady();
        Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query, name: newName}));
    };

    return (
        <PanelPage testID="SavedSearchRenamePage" title={translate('common.rename')} isAllowed={!!queryJSON} shouldShowOfflineIndicatorInWideScreen>
            {/* Until it has a name, a search is called by its filters, and "date<last-month amount>5" looks like markup */}
            <EditForm formID={KORUNDKEYS.FORMS.SEARCH_SAVED_SEARCH_RENAME_FORM} onSubmit={save} allowHTML>
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={NAME}
                    label={translate('search.searchName')}
                    defaultValue={ownName ?? name}
                    ref={inputCallbackRef}
                />
            </EditForm>
        </PanelPage>
    );
}
