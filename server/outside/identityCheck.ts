/*
 * Shows a page that plays a check of passport and face, with the outcome chosen by a button
 * instead of being worked out. The click is handled in the browser, which posts a message to the
 * app around the page or to the window that opened it. Nothing is sent to the server from here, so
 * the page has no answer.
 */
import {buildPage} from '../dev/page';
import type {OutsideSystem} from './system';

/**
 * Each row is an outcome and the text of its button. The order counts, because the style marks the
 * first button as the main one. `as const` keeps the outcomes as exact types.
 */
const RESULTS = [
    ['clear', 'Send'],
    ['unreadable', 'The passport is unreadable'],
    ['otherPerson', 'It is somebody else'],
] as const;

/**
 * Derived from the rows, so a new outcome gets its button and its entry here together.
 */
export const CHECK_RESULTS = RESULTS.map(([result]) => result);

const PICTURES = `<div class="pictures">
    <svg viewBox="0 0 160 110" role="img" aria-label="A passport"><rect x="1" y="1" width="158" height="108" rx="10" class="paper"/>
        <circle cx="42" cy="44" r="16" class="ink"/><path d="M18 84c4-18 44-18 48 0z" class="ink"/>
        <path d="M82 34h60M82 50h60M82 66h40M18 98h124" class="line"/></svg>
    <svg viewBox="0 0 160 110" role="img" aria-label="A face"><circle cx="80" cy="55" r="46" class="paper"/><circle cx="64" cy="48" r="4" class="ink"/>
        <circle cx="96" cy="48" r="4" class="ink"/><path d="M62 70q18 14 36 0" class="line"/></svg>
</div>`;

const STYLE = `.pictures { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; margin: 24px 0; }
.paper { fill: var(--card); stroke: var(--line); } .ink { fill: var(--accent); } .line { stroke: var(--text); stroke-width: 3; fill: none; stroke-linecap: round; }
button { padding: 14px 20px; border: 1px solid var(--line); border-radius: 24px; background: var(--button); width: 100%; margin-top: 8px; }
button:first-of-type { background: var(--main); color: var(--on-main); font-weight: 700; }`;

/** What a page hands to the app that shows it, in a frame or on a phone. */
export const MESSAGE_SCRIPT = `const tell = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else (window.opener ?? window.parent).postMessage(text, location.origin);
};`;

/**
 * Looks at a passport and a face, both taken already. The page hands over `{type: 'success', result: {outcome}}` or `{type: 'exit'}`, and the
 * app sends the result on as it is.
 */
export const identityCheck: OutsideSystem<'failed' | 'fullSSN' | 'questions' | 'wrongAnswers'> = {
    name: 'identityCheck',
    troubles: ['failed', 'fullSSN', 'questions', 'wrongAnswers'],
    pages: [
        {
            path: '/dev/identityCheck',
            // The script stands after the buttons, which must exist when it looks for them, and
            // begins with `tell`, which the handlers call. `data-exit` has no value and reads as
            // an empty string, so it is looked for with `in`; testing its value would treat
            // "Leave" as a success without an outcome.
            open: () => ({
                html: buildPage(
                    'Identity check',
                    `<h1>Is this you?</h1><p class="soft">A stand-in of the local server. Both pictures have been taken already.</p>${PICTURES}
                    ${RESULTS.map(([outcome, text]) => `<button data-outcome="${outcome}">${text}</button>`).join('')}
                    <button data-exit>Leave</button>
                    <script>${MESSAGE_SCRIPT}
                    for (const button of document.querySelectorAll('button')) {
                        button.onclick = () => tell('exit' in button.dataset ? {type: 'exit'} : {type: 'success', result: {outcome: button.dataset.outcome}});
                    }</script>`,
                    STYLE,
                ),
            }),
        },
    ],
};
