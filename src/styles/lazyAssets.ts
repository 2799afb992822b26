import {createChunkLoader} from './chunkLoader';
import type {LazyLedgerraIconName} from './icons/LedgerraIconsChunk';
import type {IllustrationName} from './illustrations/IllustrationsChunk';

// Only these two functions may name the chunks' modules: any other import would put them into the first load.
const illustrations = createChunkLoader(
    'Illustrations',
    'Illustration',
    () => import('./illustrations/IllustrationsChunk'),
    (chunk, name) => chunk.getIllustration(name),
);
const ledgerraIcons = createChunkLoader(
    'LedgerraIcons',
    'LedgerraIcon',
    () => import('./icons/LedgerraIconsChunk'),
    (chunk, name) => chunk.getLedgerraIcon(name),
);

export const loadIllustrationsChunk = illustrations.loadChunk;
export const getIllustrationsChunk = illustrations.getChunk;
export const loadIllustration = (name: IllustrationName) => illustrations.loadAsset(name);

export const loadLedgerraIconsChunk = ledgerraIcons.loadChunk;
export const getLedgerraIconsChunk = ledgerraIcons.getChunk;
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const loadLedgerraIcon = (name: LazyLedgerraIconName) => ledgerraIcons.loadAsset(name);

export type {IllustrationName, LazyLedgerraIconName};
