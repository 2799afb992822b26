import {type RefObject, useLayoutEffect} from 'react';
import type {TextInputInstance} from 'react-native';
import {CONST} from '@/CONST';

/** Gives a field the keyboard before the next key can arrive, and again after the transition: a phone refuses it while the dialog slides in. */
export function useFocusAfterNav(input: RefObject<TextInputInstance | null>): void {
    useLayoutEffect(() => {
        const focus = () => input.current?.focus();
        // After the dialog has noted where the focus was
        Promise.resolve().then(focus);
        const timer = setTimeout(focus, CONST.ANIMATED_TRANSITION);
        return () => clearTimeout(timer);
    }, [input]);
}
