import {NavigationContext} from '@react-navigation/core';
import {useContext, useEffect} from 'react';

/** Calls back before the screen leaves its navigator. */
export function useBeforeRemove(onBeforeRemove: () => void): void {
    const navigation = useContext(NavigationContext);
    useEffect(() => navigation?.addListener('beforeRemove', onBeforeRemove), [navigation, onBeforeRemove]);
}
