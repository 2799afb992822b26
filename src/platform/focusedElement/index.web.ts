/**
 * Tells the role of the focused element and when the focus moves. An explicit role attribute wins
 * over the element's own kind: a link with the role "button" counts as a button.
 */
const NATIVE_ROLES: Readonly<Record<string, string>> = {BUTTON: 'button', A: 'link'};

function subscribe(listener: () => void): () => void {
    document.addEventListener('focusin', listener);
    // Focus that goes nowhere fires no focusin.
    document.addEventListener('focusout', listener);
    return () => {
        document.removeEventListener('focusin', listener);
        document.removeEventListener('focusout', listener);
    };
}

function get(): string | undefined {
    const element = document.activeElement;
    return element ? (element.getAttribute('role') ?? NATIVE_ROLES[element.nodeName]) : undefined;
}

export const focusedElementRole = {subscribe, get};
