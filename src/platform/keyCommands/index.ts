import type {KeyCommand} from './types';

/** Phones report no keys to an app outside its text fields. */
export function addKeyCommandListener(_listener: (command: KeyCommand) => void): () => void {
    return () => {};
}

export type {KeyCommand} from './types';
