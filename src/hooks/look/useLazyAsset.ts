import {useEffect, useMemo, useState} from 'react';
import {
    getIllustrationsChunk,
    getLedgerraIconsChunk,
    type IllustrationName,
    type LazyLedgerraIconName,
    type LoadedAsset,
    loadIllustrationsChunk,
    loadLedgerraIconsChunk,
    type VectorAsset,
} from '@/styles';

/** An asset is absent until its chunk has arrived; `Icon` and `ImageSVG` keep its place meanwhile. */
export type LazyAssets<Name extends string> = Readonly<Partial<Record<Name, VectorAsset>>>;

type FindAsset = (name: string) => VectorAsset | undefined;
type AssetSource = {
    /** The look-up of the chunk, or nothing while it is not loaded. */
    getFinder: () => FindAsset | undefined;
    load: () => Promise<unknown>;
};

const ILLUSTRATIONS: AssetSource = {getFinder: () => getIllustrationsChunk()?.getIllustration, load: loadIllustrationsChunk};
const ICONS: AssetSource = {getFinder: () => getLedgerraIconsChunk()?.getLedgerraIcon, load: loadLedgerraIconsChunk};

function reportMissingPictures(error: unknown) {
    // Without its pictures a screen still works, and the next one that opens asks again.
    console.warn('Pictures could not be loaded', error);
}

function useLazyAssets<Name extends string>(names: readonly Name[], source: AssetSource): LazyAssets<Name> {
    const [findAsset, setFindAsset] = useState(source.getFinder);
    const isMissing = !findAsset;

    useEffect(() => {
        if (!isMissing) {
            return;
        }
        let isMounted = true;
        source.load().then(() => isMounted && setFindAsset(source.getFinder), reportMissingPictures);
        return () => {
            isMounted = false;
        };
    }, [isMissing, source]);

    return useMemo(() => {
        const assets: Partial<Record<Name, VectorAsset>> = {};
        for (const name of names) {
            assets[name] = findAsset?.(name);
        }
        return assets;
    }, [names, findAsset]);
}

/** Illustrations by name. Keep the list constant: define it outside the component. */
export function useMemoizedLazyIllustrations<Name extends IllustrationName>(names: readonly Name[]): LazyAssets<Name> {
    return useLazyAssets(names, ILLUSTRATIONS);
}

/** Icons by name. Keep the list constant: define it outside the component. */
export function useMemoizedLazyLedgerraIcons<Name extends LazyLedgerraIconName>(names: readonly Name[]): LazyAssets<Name> {
    return useLazyAssets(names, ICONS);
}

/** One asset, by a loader such as `() => loadIllustration('ShieldYellow')`. The loader of the first render stays in use. */
export function useMemoizedLazyAsset(loader: () => LoadedAsset | Promise<LoadedAsset>): {asset: VectorAsset | undefined} {
    const [firstResult] = useState(loader);
    const [asset, setAsset] = useState(() => ('default' in firstResult ? firstResult.default : undefined));

    useEffect(() => {
        if ('default' in firstResult) {
            return;
        }
        let isMounted = true;
        firstResult.then((loaded) => isMounted && setAsset(() => loaded.default), reportMissingPictures);
        return () => {
            isMounted = false;
        };
    }, [firstResult]);

    return useMemo(() => ({asset}), [asset]);
}
