import {requireOptionalNativeModule} from 'expo';
import {standaloneShell} from './standalone';
import type {HybridShell} from './types';

export type {HybridShell} from './types';

/** The classic app brings the module along. */
export const HybridAppModule: HybridShell = requireOptionalNativeModule<HybridShell>('HybridAppModule') ?? standaloneShell;
