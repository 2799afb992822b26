import {useEffect} from 'react';
import {showPageTitle} from '@/platform/windowTitle';
import {useIsScreenFocused} from './useIsScreenFocused';

/** Gives the window the name of the page while that is in front. */
export function usePageTitle(title: string): void {
    const isInFront = useIsScreenFocused();
    useEffect(() => (isInFront && title ? showPageTitle(title) : undefined), [isInFront, title]);
}
