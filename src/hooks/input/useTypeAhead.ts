import {useEffect, useRef} from 'react';
import {StringUtils} from '@/common/StringUtils';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {addKeyCommandListener} from '@/platform/keyCommands';

/** Who pauses that long begins another word. */
const PAUSE_MS = 700;
const TEXT_FIELDS: readonly (string | undefined)[] = ['INPUT', 'TEXTAREA', 'SELECT'];

type TypeAheadSettings = {
    /** What the rows are called, in their order. Nothing for those that cannot be reached. */
    getNames: () => ReadonlyArray<string | undefined>;
    focusedIndex: number;
    isActive: boolean;
    onMatch: (index: number) => void;
};

/** Leads to the row whose name begins with what is typed. The same letter again leads on to the next one. */
export function useTypeAhead({getNames, focusedIndex, isActive, onMatch}: TypeAheadSettings): void {
    const typed = useRef({text: '', at: 0});

    const typeKey = useStableCallback((key: string) => {
        const now = Date.now();
        const text = now - typed.current.at > PAUSE_MS ? key : typed.current.text + key;
        typed.current = {text, at: now};

        const isOneLetter = [...text].every((letter) => letter === text[0]);
        const wanted = isOneLetter ? key : text;
        const names = getNames();
        const start = isOneLetter ? focusedIndex + 1 : Math.max(focusedIndex, 0);
        const isMatch = (name: string | undefined) => name !== undefined && StringUtils.sanitizeString(name).startsWith(wanted);
        const next = names.findIndex((name, index) => index >= start && isMatch(name));
        const match = next < 0 ? names.findIndex(isMatch) : next;
        if (match >= 0) {
            onMatch(match);
        }
    });

    useEffect(() => {
        if (!isActive) {
            return;
        }
        return addKeyCommandListener(({key, modifiers, targetKind}) => {
            const letter = key.length === 1 ? StringUtils.sanitizeString(key) : '';
            if (letter && !TEXT_FIELDS.includes(targetKind) && modifiers.every((modifier) => modifier === 'SHIFT')) {
                typeKey(letter);
            }
        });
    }, [isActive, typeKey]);
}
