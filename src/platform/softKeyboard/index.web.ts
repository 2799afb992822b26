type Listener = (height: number) => void;

/** Toolbars that come and go change the height too, but never by this much. */
const LEAST_KEYBOARD_HEIGHT = 150;

/** Browsers don't tell about their keyboard; they only show less of the page. */
function getHeight(): number {
    if (typeof window === 'undefined' || !window.visualViewport) {
        return 0;
    }
    const hiddenHeight = window.innerHeight - window.visualViewport.height * window.visualViewport.scale;
    return hiddenHeight > LEAST_KEYBOARD_HEIGHT ? hiddenHeight : 0;
}

function isTextField(element: Element | null): element is HTMLElement {
    return element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement || (element instanceof HTMLElement && element.isContentEditable);
}

/** The keyboard that the device draws over the app. Its height is 0 while it is closed. */
export const softKeyboard = {
    isVisible: (): boolean => getHeight() > 0,

    dismiss(): void {
        if (typeof document !== 'undefined' && isTextField(document.activeElement)) {
            document.activeElement.blur();
        }
    },

    /** Safari pushes the whole page up for its keyboard and leaves it there. */
    restorePage(): void {
        if (window.scrollY > 0) {
            window.scrollTo(0, 0);
        }
    },

    subscribe(listener: Listener): () => void {
        const viewport = typeof window === 'undefined' ? undefined : window.visualViewport;
        if (!viewport) {
            return () => {};
        }
        const onResize = () => listener(getHeight());
        viewport.addEventListener('resize', onResize);
        return () => viewport.removeEventListener('resize', onResize);
    },
};
