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
    if (!navigator.clipboard) {
        copyBySelection(text);
        return;
    }
    navigator.clipboard.writeText(text).catch(() => copyBySelection(text));
}

const canSetHtml = (): boolean => typeof ClipboardItem !== 'undefined' && !!navigator.clipboard?.write;

function setHtml(html: string, text: string): void {
    if (!canSetHtml()) {
        setString(text);
        return;
    }
    const item = new ClipboardItem({'text/html': new Blob([html], {type: 'text/html'}), 'text/plain': new Blob([text], {type: 'text/plain'})});
    navigator.clipboard.write([item]).catch(() => setString(text));
}

export const Clipboard = {setString, canSetHtml, setHtml};
