import {requireOptionalNativeModule} from 'expo';
import type {ExtensionLogs} from './types';

/** Builds without a notification extension have no such module. */
export const extensionLogs: ExtensionLogs | null = requireOptionalNativeModule<ExtensionLogs>('AppLogs');
