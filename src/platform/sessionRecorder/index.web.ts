import type {SessionRecorder} from './types';

export type {SessionRecorder} from './types';

/** Sessions are recorded on phones only. */
export const sessionRecorder: SessionRecorder | null = null;
