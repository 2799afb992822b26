import type {KorundMetadata} from '@/korund';

/** Whether one of several values is still being read from disk. */
export function isLoadingKorundValue(...results: readonly KorundMetadata[]): boolean {
    return results.some(({status}) => status === 'loading');
}
