import {escapeHTML} from '../records/builders';

const STYLE = `
:root { color-scheme: light dark; --ground: #f5f6f4; --card: #fff; --text: #17211c; --soft: #5f6d66; --line: #e0e5e1; --accent: #0b6e4f; --tint: #e5f3ec; }
@media (prefers-color-scheme: dark) { :root { --ground: #101613; --card: #18201c; --text: #e9efeb; --soft: #9aa8a1; --line: #2a342f; --accent: #6fd0a9; --tint: #1d3329; } }
* { box-sizing: border-box; }
body { margin: 0; background: var(--ground); color: var(--text); font: 15px/1.5 system-ui, -apple-system, "Segoe UI", sans-serif; }
main { max-width: 680px; margin: 0 auto; padding: 40px 20px 64px; }
h1 { margin: 0 0 4px; font-size: 24px; letter-spacing: -0.01em; }
p { margin: 0; }
.soft { color: var(--soft); }
.list { list-style: none; margin: 24px 0 0; padding: 0; display: grid; gap: 12px; }
.card { display: block; width: 100%; padding: 16px 18px; background: var(--card); color: inherit; border: 1px solid var(--line); border-radius: 12px; text-align: left; font: inherit; }
.head { display: flex; justify-content: space-between; gap: 12px; margin-bottom: 4px; font-size: 13px; }
.head span:first-child { overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
.subject { font-weight: 600; }
.code { display: inline-block; margin: 12px 12px 0 0; padding: 6px 14px; border-radius: 8px; background: var(--tint); color: var(--accent); font: 600 22px/1.3 ui-monospace, "SF Mono", Menlo, monospace; letter-spacing: 0.18em; user-select: all; }
a { color: var(--accent); }
button.card { cursor: pointer; }
button.card:hover, button.card:focus-visible { border-color: var(--accent); outline: none; box-shadow: 0 0 0 1px var(--accent); }
form { margin: 0; }
.empty { margin-top: 24px; padding: 48px 20px; border: 1px dashed var(--line); border-radius: 12px; text-align: center; }
`;

/** The frame of the server's own few pages. `body` is HTML, and whoever makes it has escaped what came from outside. */
export function buildPage(title: string, body: string): string {
    return `<!doctype html>
<html lang="en">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHTML(title)}</title><style>${STYLE}</style></head>
<body><main>${body}</main></body>
</html>`;
}
