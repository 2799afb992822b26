/*
 * Listens on the browser's own element for input methods and pastes, and does nothing where the
 * ref holds no such element. Composing text is kept as state for drawing, while its start sits in
 * a ref that isComposing reads at once.
 */
import {type RefObject, useEffect, useRef, useState} from 'react';
import {getSelection, isField} from './browserField';

type Composition = {start: number; text: string};

/** The events of a browser's field that the toolkit doesn't pass on. */
export function useFieldEvents(inputRef: RefObject<unknown>, isMultiline: boolean | undefined, onPaste: ((event: ClipboardEvent) => void) | undefined) {
    // Undefined means that nobody is composing; 0 is a real start, so isComposing compares with
    // undefined. A ref also outlives the effect, which runs anew when onPaste changes.
    const compositionStart = useRef<number>(undefined);
    const [composition, setComposition] = useState<Composition>();

    // biome-ignore lint/correctness/useExhaustiveDependencies: a field of several lines is another element
    useEffect(() => {
        const field = inputRef.current;
        if (!isField(field)) {
            return;
        }
        const listening = new AbortController();
        const listen = <Name extends keyof HTMLElementEventMap>(name: Name, listener: (event: HTMLElementEventMap[Name]) => void) => {
            const element: HTMLElement = field;
            element.addEventListener(name, listener, {signal: listening.signal});
        };
        listen('compositionstart', () => {
            compositionStart.current = getSelection(field).start;
        });
        listen('compositionupdate', ({data}) => setComposition({start: compositionStart.current ?? 0, text: data}));
        listen('compositionend', () => {
            compositionStart.current = undefined;
            setComposition(undefined);
        });
        listen('paste', (event) => onPaste?.(event));
        // One abort removes all four listeners.
        return () => listening.abort();
    }, [inputRef, isMultiline, onPaste]);

    return {composition, isComposing: () => compositionStart.current !== undefined};
}
