import type {ExtensionLogs} from './types';

/** A page has no extensions of its own. */
export const extensionLogs: ExtensionLogs | null = null;
