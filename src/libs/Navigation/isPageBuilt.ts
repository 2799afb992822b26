import {getNavigationServices} from './services';

/** Whether a screen has its page already. What leads to one that hasn't isn't offered. */
export const isPageBuilt = (screenName: string): boolean => getNavigationServices().isPageBuilt?.(screenName) ?? true;
