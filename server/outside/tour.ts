/*
 * Serves a small page of slides that one can page through. The server picks the words by the
 * browser's languages and renders all slides at once, with only the first visible. From then on a
 * script in the page shows and hides them, without asking the server again.
 */
import {buildPage} from '../dev/page';
import {findWords} from '../words';
import type {OutsideSystem} from './system';

/**
 * Matched to the slides by position, so there must be one for each slide in the words, in the same
 * order.
 */
const PICTURES = ['🧾', '💬', '💸'];

const STYLE = `section { text-align: center; padding: 24px 0 32px; } .picture { font-size: 96px; line-height: 1.4; }
nav { display: flex; gap: 8px; justify-content: center; } button { padding: 12px 24px; border: 0; border-radius: 24px; background: var(--button); font-weight: 700; }
button:last-child { background: var(--main); color: var(--on-main); } button:disabled { opacity: 0.4; cursor: default; }`;

/** Three slides in place of the tour on which one can press through the app. */
export const tour: OutsideSystem = {
    name: 'tour',
    pages: [
        {
            path: '/dev/tour/:name',
            // The name in the path is not read, so every tour shows these same slides.
            open: ({languages}) => {
                const {locale, words} = findWords(languages);
                const {back, next, slides} = words.tour;
                const sections = slides.map(
                    ({title, text}, index) =>
                        `<section${index > 0 ? ' hidden' : ''}><div class="picture" aria-hidden="true">${PICTURES[index]}</div><h1>${title}</h1><p class="soft">${text}</p></section>`,
                );
                // The script finds its buttons by their order, so back must stay before next. Its
                // count starts at 0, in step with the markup, where the first slide is visible and
                // back is disabled. A disabled button takes no clicks, which keeps the count
                // within the slides: with three of them it runs from 0 to 2.
                const body = `${sections.join('')}
                    <nav><button disabled>${back}</button><button>${next}</button></nav>
                    <script>
                    const slides = [...document.querySelectorAll('section')];
                    const [back, next] = document.querySelectorAll('button');
                    let shown = 0;
                    const go = (step) => {
                        shown += step;
                        slides.forEach((slide, index) => { slide.hidden = index !== shown; });
                        back.disabled = shown === 0;
                        next.disabled = shown === slides.length - 1;
                    };
                    back.onclick = () => go(-1);
                    next.onclick = () => go(1);
                    </script>`;
                return {html: buildPage('Tour', body, STYLE, locale)};
            },
        },
    ],
};
