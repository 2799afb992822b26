import {startTimer} from '@/common/timers';
import {SECRET_KEPT_MS} from './secrets';

/** Aborted when something else may have been copied after the last secret. */
let secretWatch: AbortController | undefined;

/** For pages that may not use the clipboard directly: copies what is selected in a field out of sight. */
function copyBySelection(text: string): void {
    const field = document.createElement('textarea');
    field.value = text;
    field.style.position = 'fixed';
    field.style.opacity = '0';
    const focused = document.activeElement;
    document.body.append(field);
    field.select();
    document.execCommand('copy');
    field.remove();
    if (focused instanceof HTMLElement) {
        focused.focus();
    }
}

function setString(text: string): void {
    secretWatch?.abort();
    if (!navigator.clipboard) {
        copyBySelection(text);
        return;
    }
    navigator.clipboard.writeText(text).catch(() => copyBySelection(text));
}

/** The browser tells what was copied elsewhere only to whom it has allowed that. Asking for it would startle people. */
async function readIfAllowed(): Promise<string | undefined> {
    try {
        const {state} = await navigator.permissions.query({name: 'clipboard-read' as PermissionName});
        return state === 'granted' ? await navigator.clipboard.readText() : undefined;
    } catch {
        return undefined;
    }
}

/** For numbers of cards and the like: long enough to paste them. What may have been copied since then stays. */
function setSecret(text: string): void {
    setString(text);
    const watch = new AbortController();
    secretWatch = watch;
    // The browser's own menu copies addresses and pictures without telling.
    for (const event of ['blur', 'copy', 'cut', 'contextmenu']) {
        window.addEventListener(event, () => watch.abort(), {signal: watch.signal});
    }
    const remove = async () => {
        await navigator.clipboard?.writeText('');
        watch.abort();
    };
    startTimer(async () => {
        const copied = await readIfAllowed();
        if (copied === text || (copied === undefined && !watch.signal.aborted)) {
            // Firefox and Safari let a page write only after a press, so the next one does it. A key might be copying something else.
            remove().catch(() => window.addEventListener('pointerup', () => remove().catch(() => {}), {capture: true, signal: watch.signal}));
        }
    }, SECRET_KEPT_MS);
}

const canSetHtml = (): boolean => typeof ClipboardItem !== 'undefined' && !!navigator.clipboard?.write;

function setHtml(html: string, text: string): void {
    if (!canSetHtml()) {
        setString(text);
        return;
    }
    secretWatch?.abort();
    const item = new ClipboardItem({'text/html': new Blob([html], {type: 'text/html'}), 'text/plain': new Blob([text], {type: 'text/plain'})});
    navigator.clipboard.write([item]).catch(() => setString(text));
}

export const Clipboard = {setString, setSecret, canSetHtml, setHtml};
