import type {HybridApp} from '@/types';

/** The classic app is taking the screen back. */
export const isClosingNuvoAppSelector = (hybridApp: HybridApp | undefined): boolean | undefined => hybridApp?.closingNuvoApp;

/**
 * The classic app has opened this one for a single task, after which it takes the screen back.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export const isSingleNuvoEntrySelector = (hybridApp: HybridApp | undefined): boolean | undefined => hybridApp?.isSingleNuvoEntry;
