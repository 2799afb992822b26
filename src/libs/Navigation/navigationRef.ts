import {createNavigationContainerRef} from '@react-navigation/core';

/** The navigation container. It is ready once the first screens are mounted. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();
