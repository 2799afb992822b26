/*
 * Runs the paging, selection and highlighting hooks of the search list in a component without any
 * output, so tests can scroll, tick and read it. Each render hands its values to onDraw, and the
 * methods that openList returns work on the latest of them. Whatever may start a request is
 * followed by settle, which waits until the list has been idle for a while. Rows come from the
 * hooks, but the ticked expenses are read from the search store.
 */
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import type {Locale, SearchQueryJSON} from '@/types';
import {pause} from '../../setup/pause';

/** Requests follow each other closely, so a list that has been idle for so long waits for nothing. */
const QUIET_MS = 40;

/**
 * Required on call rather than imported at the top, because hooks work only with the very React
 * that renders them.
 */
const loadHooks = () => ({
    ...(require('@/components/search/list/useNewSearchResultsHighlight') as typeof import('@/components/search/list/useNewSearchResultsHighlight')),
    ...(require('@/components/search/list/useSearchPages') as typeof import('@/components/search/list/useSearchPages')),
    ...(require('@/components/search/list/useSearchSelection') as typeof import('@/components/search/list/useSearchSelection')),
});

type Hooks = ReturnType<typeof loadHooks>;
type Shown = ReturnType<Hooks['useSearchPages']> & ReturnType<Hooks['useSearchSelection']>;

/**
 * The result of the paging hook feeds the other two, so it has to be called first.
 */
function OpenList({hooks, queryJSON, onDraw}: {hooks: Hooks; queryJSON: SearchQueryJSON; onDraw: (list: Shown) => void}) {
    const pages = hooks.useSearchPages({queryJSON, shouldCalculateTotals: false, wasScrolled: false});
    const selection = hooks.useSearchSelection(pages);
    hooks.useNewSearchResultsHighlight({...pages, queryJSON, hasTotals: false});
    onDraw({...pages, ...selection});
    return null;
}

/** The list of the search page with all but its looks. Each device has a React of its own, so this is loaded with its actions. */
export const loadOpenList = () => {
    const {createElement} = require('react') as typeof import('react');
    const {createRoot} = require('test-renderer') as typeof import('test-renderer');
    const {createLocaleContext} =
        require('@/components/providers/LocaleContextProvider/createLocaleContext') as typeof import('@/components/providers/LocaleContextProvider/createLocaleContext');
    const hooks = loadHooks();
    const {LocaleContext} = require('@/hooks/look/useLocalize') as typeof import('@/hooks/look/useLocalize');
    const {createSearchStore} = require('@/hooks/search/searchStore') as typeof import('@/hooks/search/searchStore');
    const {SearchContext} = require('@/hooks/search/useSearchContext') as typeof import('@/hooks/search/useSearchContext');

    async function openList(query: string, locale: Locale = 'en') {
        const queryJSON = readSearchQuery(query);
        const store = createSearchStore();
        // Stays undefined until the first render, and is replaced as a whole by each later one.
        let shown: Shown | undefined;
        const onDraw = (list: Shown) => {
            shown = list;
        };
        const texts = createLocaleContext(locale, 'UTC');
        const root = createRoot();
        root.render(
            createElement(LocaleContext, {value: texts}, createElement(SearchContext, {value: store}, createElement(OpenList, {hooks, queryJSON, onDraw}))),
        );

        const read = () => {
            // Fails with a clear message if rendering never got as far as onDraw.
            if (!shown) {
                throw new Error('The list was not drawn.');
            }
            return shown;
        };
        const settle = async () => {
            // Counts idle passes and starts over whenever the list is busy or not drawn yet. If it
            // is busy at pass 25, the count falls to 0, the loop raises it to 1, and 39 more idle
            // passes must follow. There is no upper limit, so a list that stays busy is ended only
            // by the test's own timeout.
            for (let quiet = 0; quiet < QUIET_MS; quiet++) {
                await pause(1);
                quiet = !shown || shown.isBusy ? 0 : quiet;
            }
        };
        await settle();
        return {
            close: () => root.unmount(),
            settle,
            readRows: () => read().rows,
            hasMore: () => read().hasMore,
            /** As after an export. */
            recheck: async () => {
                store.actions.setShouldRecheckResults(true);
                await settle();
            },
            scrollOn: async () => {
                // The function is taken from the latest render, as one kept from an earlier render
                // could still ask for a page already loaded.
                await read().loadMore();
                await settle();
            },
            /** Gives what is ticked then. */
            tickAll: async () => {
                read().toggleAll();
                await settle();
                // Read from the store only after settling, and sorted so that two lists can be
                // compared whatever order their rows were ticked in.
                return Object.keys(store.actions.getSearchState().selectedTransactions).sort();
            },
        };
    }
    return {openList};
};
