import {type ComponentType, type JSXElementConstructor, useEffect, useEffectEvent, useLayoutEffect, useState} from 'react';
import {View} from 'react-native';
import {retryLoading} from '@/common/retryLoading';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useIsAuthenticated} from '@/hooks/account/useIsAuthenticated';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useNetwork} from '@/hooks/store/useNetwork';
import {navigationRef} from '@/libs/Navigation';
import {letScreenWaitFor, runAfterFirstScreen} from '@/libs/records/runAfterFirstScreen';
import {BootSplash} from '@/libs/services/BootSplash';
import {loadPhoneNumbers} from '@/platform/phoneNumbers';
import type {ScreenName} from '@/SCREENS';

/** What the navigator hands to a page. */
export type PageProps = {route?: {params?: object}};
export type Page = ComponentType<PageProps>;
/** Any page: what it reads from its route is between it and its route's builder. */
export type GivenPage = JSXElementConstructor<never>;

/** The pages of one area, by screen. */
export type PageTable = Readonly<Partial<Record<ScreenName, () => Page>>>;

/** A page that is there from the start. */
export const now = (page: GivenPage) => () => page as Page;

/** A shorter wait shows no spinner, which would only flicker. */
const SPINNER_DELAY_MS = 300;

type PageOnItsWayProps = {fetchCode: () => Promise<void>; onFetched: () => void};

function PageOnItsWay({fetchCode, onFetched}: PageOnItsWayProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isAuthenticated = useIsAuthenticated();
    const [isLate, setIsLate] = useState(false);
    const [failure, setFailure] = useState<{error: unknown}>();
    const canGoBack = isLate && navigationRef.isReady() && navigationRef.canGoBack();

    // When it is the first page, the start picture stays until it has come, or until one can at least go elsewhere: by the tabs beside a wide
    // page, or by the header of a narrow one. Without a connection there is something to say.
    const hasWayOut = isAuthenticated && (canGoBack || !shouldUseNarrowLayout);
    const isPictureOver = isLate && (isOffline || hasWayOut);
    useLayoutEffect(() => (isPictureOver ? undefined : BootSplash.hold()), [isPictureOver]);
    useEffect(() => {
        const timer = setTimeout(() => setIsLate(true), SPINNER_DELAY_MS);
        return () => clearTimeout(timer);
    }, []);

    const finish = useEffectEvent(onFetched);
    // Each change of the connection is a reason to try at once.
    useEffect(() => {
        let isCurrent = true;
        const fetching = fetchCode();
        letScreenWaitFor(fetching);
        fetching.then(
            () => isCurrent && finish(),
            (error: unknown) => isCurrent && !isOffline && setFailure({error}),
        );
        return () => {
            isCurrent = false;
        };
    }, [fetchCode, isOffline]);

    if (failure) {
        throw failure.error;
    }
    return (
        <View style={[styles.flex1, styles.appBG]}>
            {isLate && (isOffline || (canGoBack && shouldUseNarrowLayout)) && <HeaderWithBackButton shouldShowBackButton={canGoBack} />}
            {isLate && (
                <FullPageOfflineBlockingView>
                    <FullScreenLoadingIndicator />
                </FullPageOfflineBlockingView>
            )}
        </View>
    );
}

type LoadPages = () => Promise<Record<string, GivenPage>>;

/** The pages that have come, by the function that fetches them. Those of one area share it. */
const fetched = new Map<LoadPages, Record<string, GivenPage>>();

async function fetchPages(load: LoadPages): Promise<void> {
    const [pages] = await Promise.all([retryLoading(load), loadPhoneNumbers()]);
    fetched.set(load, pages);
    fetchers.delete(load);
}

const fetchParts = async () => {
    await Promise.all((await import('./partsForOffline')).PARTS_FOR_OFFLINE.map((load) => load()));
};

/** What is still to be fetched, and how. */
const fetchers = new Map<unknown, () => Promise<void>>([[fetchParts, fetchParts]]);

/** A page whose code is fetched when it is first opened, or before that when there is time. It runs only when it is drawn. */
export function later<Name extends string>(load: () => Promise<Record<NoInfer<Name>, GivenPage>>, name: Name): () => Page {
    const fetchCode = () => fetchPages(load);
    fetchers.set(load, fetchCode);
    const findPage = () => fetched.get(load)?.[name] as Page | undefined;

    // biome-ignore lint/correctness/noComponentHookFactories: made once for each page, when the table of pages is built
    function LaterPage(props: PageProps) {
        // Not Suspense: that shows its stand-in for 300 ms at least, and never tries again what has failed.
        const [ShownPage, setShownPage] = useState(findPage);
        useSceneChange(ShownPage);
        return ShownPage ? <ShownPage {...props} /> : <PageOnItsWay fetchCode={fetchCode} onFetched={() => setShownPage(findPage)} />;
    }
    return () => LaterPage;
}

/** Fetches the pages' code one after the other while nothing else happens, so that each opens at once. Returns what stops it. */
export function fetchPagesAhead(): () => void {
    let isStopped = false;
    const fetchNext = () => {
        const [next] = fetchers;
        if (next && !isStopped) {
            const [key, fetchCode] = next;
            fetchers.delete(key);
            // Without a connection the page is fetched when it is opened
            fetchCode().then(fetchNext, () => fetchers.set(key, fetchCode));
        }
    };
    const cancelStart = runAfterFirstScreen(fetchNext);
    return () => {
        isStopped = true;
        cancelStart();
    };
}
