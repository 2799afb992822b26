import type {KorundUpdate} from '@/korund';

/** What the server has pushed while writes are on their way. It reaches the store after their answers. */
const pushes = new Set<readonly KorundUpdate[]>();

/** @returns what ends the wait */
export function notePushUnderWay(updates: readonly KorundUpdate[]): () => void {
    pushes.add(updates);
    return () => {
        pushes.delete(updates);
    };
}

export function getPushesUnderWay(): KorundUpdate[] {
    return [...pushes].flat();
}
