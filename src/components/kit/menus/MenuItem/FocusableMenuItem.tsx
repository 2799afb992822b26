import {useRef} from 'react';
import type {PressableInstance} from 'react-native';
import {useSyncFocus} from '@/hooks/input/useSyncFocus';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './types';

/** A row that takes the keyboard while its menu says so. */
export function FocusableMenuItem({ref, ...props}: MenuItemProps) {
    const ownRef = useRef<PressableInstance>(null);
    const joinedRef = useMergedRefs(ownRef, ref);
    useSyncFocus(ownRef, !!props.focused);
    return <MenuItem {...props} ref={joinedRef} />;
}
