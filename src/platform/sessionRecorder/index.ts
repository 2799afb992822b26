import {requireOptionalNativeModule} from 'expo';
import type {SessionRecorder} from './types';

export type {SessionRecorder} from './types';

/** Absent in builds without the service's library: nothing is recorded then. */
export const sessionRecorder: SessionRecorder | null = requireOptionalNativeModule<SessionRecorder>('SessionRecorder');
