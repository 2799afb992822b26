/*
 * Wraps a title and a body in a whole HTML document with one shared style. When the module loads,
 * writeColors turns the light and the dark theme into CSS variables, and the style sheet refers to
 * colours by these names. buildPage then adds the caller's style and body, which can use the same
 * variables and classes.
 */
import {darkTheme} from '@/styles/themes/dark';
import {lightTheme} from '@/styles/themes/light';
import type {ThemeColors} from '@/styles/themes/types';
import type {Locale} from '@/types';
import {escapeHTML} from '../records/builders';

/** The colours of the app, so that its server looks like a part of it. */
function writeColors(theme: ThemeColors): string {
    const {appBG, border, borderFocus, buttonDefaultBG, buttonHoveredBG, buttonSuccessBG, buttonSuccessText, cardBG, iconSuccessFill, text, textSupporting} =
        theme;
    // Style sheets depend on the names to the left. If one is renamed here alone, var() finds no
    // value there, and no error tells of it.
    return `--ground: ${appBG}; --card: ${cardBG}; --line: ${border}; --focus: ${borderFocus}; --button: ${buttonDefaultBG}; --hover: ${buttonHoveredBG}; --main: ${buttonSuccessBG}; --on-main: ${buttonSuccessText}; --accent: ${iconSuccessFill}; --text: ${text}; --soft: ${textSupporting};`;
}

/**
 * The dark colours have to follow the light ones: both rules name :root with equal weight, so the
 * later one wins.
 */
const STYLE = `
:root { color-scheme: light dark; ${writeColors(lightTheme)} }
@media (prefers-color-scheme: dark) { :root { ${writeColors(darkTheme)} } }
* { box-sizing: border-box; }
body { margin: 0; background: var(--ground); color: var(--text); font: 15px/1.5 "Plus Jakarta Sans", system-ui, -apple-system, "Segoe UI", sans-serif; overflow-wrap: anywhere; }
main { max-width: 640px; margin: 0 auto; padding: 48px 20px 64px; }
h1 { margin: 0 0 4px; font-size: 26px; line-height: 1.25; letter-spacing: -0.02em; }
h2 { margin: 0 0 12px; font-size: 13px; color: var(--soft); font-weight: 600; }
p { margin: 0; }
a { color: var(--accent); font-weight: 600; text-underline-offset: 3px; }
button { font: inherit; color: inherit; cursor: pointer; }
:focus-visible { outline: 2px solid var(--focus); outline-offset: 2px; }
.soft { color: var(--soft); }
.list { list-style: none; margin: 24px 0 0; padding: 0; display: grid; gap: 8px; }
.card { display: block; width: 100%; padding: 16px; background: var(--card); border: 1px solid var(--line); border-radius: 16px; text-align: left; }
button.card:hover { background: var(--hover); }
.subject { font-weight: 600; }
form { margin: 0; }
`;

/** The frame of the server's own few pages. `body` is HTML, and whoever makes it has escaped what came from outside. */
export function buildPage(title: string, body: string, style = '', locale: Locale = 'en'): string {
    // Only the title is escaped here. The caller's style comes last, so that it can override
    // shared rules of equal weight.
    return `<!doctype html>
<html lang="${locale}">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHTML(title)}</title><style>${STYLE}${style}</style></head>
<body><main>${body}</main></body>
</html>`;
}
