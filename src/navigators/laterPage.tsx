import {type ComponentType, lazy, Suspense, useEffect, useState} from 'react';
import {View} from 'react-native';
import {retryLoading} from '@/common/retryLoading';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {FullScreenLoadingIndicator} from '@/components/FullScreenLoadingIndicator';
import {useThemeStyles} from '@/hooks/useThemeStyles';

/** What the navigator hands to a page. */
export type PageProps = {route?: {params?: object}};
export type Page = ComponentType<PageProps>;
/** Any page: what it reads from its route is between it and its route's builder. */
export type GivenPage = ComponentType<never>;

/** A shorter wait shows no spinner, which would only flicker. */
const SPINNER_DELAY_MS = 300;

function PageOnItsWay() {
    const styles = useThemeStyles();
    const [isLate, setIsLate] = useState(false);
    useEffect(() => {
        const timer = setTimeout(() => setIsLate(true), SPINNER_DELAY_MS);
        return () => clearTimeout(timer);
    }, []);
    return <View style={[styles.flex1, styles.appBG]}>{isLate && <FullScreenLoadingIndicator />}</View>;
}

const fetchers = new Set<() => Promise<unknown>>();

/** A page whose code is fetched when it is first opened, or before that when there is time. */
export function later(load: () => Promise<GivenPage>): () => Page {
    let loadedPage: Page | undefined;
    const fetchPage = async () => {
        loadedPage = (await retryLoading(load)) as Page;
        fetchers.delete(fetchPage);
        return {default: loadedPage};
    };
    fetchers.add(fetchPage);
    const FetchedPage = lazy(fetchPage);

    // biome-ignore lint/correctness/noComponentHookFactories: made once for each page, when the table of pages is built
    function LaterPage(props: PageProps) {
        const [ShownPage] = useState(() => loadedPage ?? FetchedPage);
        return (
            <Suspense fallback={<PageOnItsWay />}>
                <ShownPage {...props} />
            </Suspense>
        );
    }
    return () => LaterPage;
}

/** Fetches the pages one after the other while nothing else happens, so that each opens at once. Returns what stops it. */
export function fetchPagesAhead(): () => void {
    let isStopped = false;
    const fetchNext = () => {
        const [fetchPage] = fetchers;
        if (fetchPage && !isStopped) {
            fetchers.delete(fetchPage);
            // Without a connection the page is fetched when it is opened
            fetchPage().then(fetchNext, () => fetchers.add(fetchPage));
        }
    };
    const cancelStart = runAfterInteractions(fetchNext);
    return () => {
        isStopped = true;
        cancelStart();
    };
}
