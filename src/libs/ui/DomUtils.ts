import {AUTOFILL_ANIMATION} from '@/platform/autofill';

/** The page's document. A phone has none: nothing is found there and nothing is done. */
const hasDocument = (): boolean => typeof document !== 'undefined';

function addCSS(css: string, styleId: string): void {
    if (!hasDocument()) {
        return;
    }
    const existing = document.getElementById(styleId);
    const style = existing ?? document.createElement('style');
    style.id = styleId;
    style.textContent = css;
    if (!existing) {
        document.head.append(style);
    }
}

/** Browsers paint fields that they have filled in their own colours, and only give way to a late transition and a text fill. */
function getAutofilledInputStyle(textColor: string): string {
    // The animation tells a field's label to make room.
    return `@keyframes ${AUTOFILL_ANIMATION}{}input:-webkit-autofill{animation-name:${AUTOFILL_ANIMATION}}input:-webkit-autofill,input:-webkit-autofill:hover,input:-webkit-autofill:focus,textarea:-webkit-autofill{-webkit-text-fill-color:${textColor};caret-color:${textColor};transition:background-color 100000s 0s,color 0s}`;
}

function getActiveElement(): Element | null {
    return hasDocument() ? document.activeElement : null;
}

export const DomUtils = {addCSS, getAutofilledInputStyle, getActiveElement};
