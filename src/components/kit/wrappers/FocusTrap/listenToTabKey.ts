/**
 * Hears the Tab key after the control that has the focus, unless that control has used it. Text fields of the toolkit keep their keys from the
 * document. They get as far as the element in which the app is drawn: the body for what lies over the page.
 */
export function listenToTabKey(listener: (event: KeyboardEvent) => void): () => void {
    const places = [document.getElementById('root'), document.body];
    const onKeyDown = (event: KeyboardEvent) => {
        if (event.key === 'Tab' && !event.defaultPrevented) {
            listener(event);
        }
    };
    for (const place of places) {
        place?.addEventListener('keydown', onKeyDown);
    }
    return () => {
        for (const place of places) {
            place?.removeEventListener('keydown', onKeyDown);
        }
    };
}
