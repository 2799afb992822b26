import type {Page} from '@playwright/test';

export const WHEEL = {pixelsPerSecond: 5000, stepMs: 16, duration: 4000};

/** Runs inside the page. A frame is blank when one of five heights of the list lies in the room that is kept for undrawn rows. */
async function countBlankFrames({selector, duration}: {selector: string; duration: number}) {
    const list = [...document.querySelectorAll(selector)].at(-1);
    const result = {blank: 0, all: 0, distance: 0};
    for (const end = performance.now() + duration; list && performance.now() < end; result.all++) {
        await new Promise(requestAnimationFrame);
        const {top, height} = list.getBoundingClientRect();
        const entries = list.querySelector('[role="group"]');
        const gaps = [entries?.firstElementChild, entries?.lastElementChild].flatMap((gap) => gap?.getBoundingClientRect() ?? []);
        const isBlank = (share: number) => gaps.length < 2 || gaps.some((gap) => gap.top < top + height * share && gap.bottom > top + height * share);
        result.blank += Number([0.05, 0.25, 0.5, 0.75, 0.95].some(isBlank));
    }
    return {...result, distance: list?.scrollTop ?? 0};
}

/** Turns the wheel over a windowed list. */
export async function measureScrolling(page: Page, selector: string) {
    await page.locator(selector).last().hover();
    const frames = page.evaluate(countBlankFrames, {selector, duration: WHEEL.duration});
    for (let last = Date.now(), end = last + WHEEL.duration; last < end; ) {
        await new Promise((resolve) => setTimeout(resolve, WHEEL.stepMs));
        const elapsed = Date.now() - last;
        last += elapsed;
        // A wheel doesn't wait for the page.
        page.mouse.wheel(0, (WHEEL.pixelsPerSecond * elapsed) / 1000).catch(() => {});
    }
    return frames;
}
