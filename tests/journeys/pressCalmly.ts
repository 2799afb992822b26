import type {Keyboard, Locator, Page} from '@playwright/test';
import {DOUBLE_PRESS_MS} from '@/libs/ui/strayPresses/rule';

type Place = {x: number; y: number};

/** A finger that presses "twice at the same place" may land this far away. */
const REACH = 48;

/** For pages that slide into sight. */
const REACHED_WITHIN_MS = 30_000;

const PRESSING_KEYS: ReadonlySet<string> = new Set(['Enter', 'Space']);

const lastKeys = new WeakMap<Keyboard, string>();
const lastPlaces = new WeakMap<Page, Place>();
let isCalm = false;

/** What is to be paid. Others may change it at any time, so it is read before it is pressed. */
const AMOUNT_TO_PAY = /^(Pay|Mark)\b.*\d/;

/** Runs in the page. Whether a control lies in sight, or where a person would scroll to it. Nobody can press what is on the next tab. */
function canBeReached(control: Element): boolean {
    const {left, width} = control.getBoundingClientRect();
    const middle = left + width / 2;
    for (let frame = control.parentElement; frame && width > 0; frame = frame.parentElement) {
        const {overflowX, scrollSnapType} = getComputedStyle(frame);
        const box = frame.getBoundingClientRect();
        const isBeside = overflowX !== 'visible' && (middle < box.left || middle > box.right);
        if (isBeside) {
            return /auto|scroll/.test(overflowX) && !scrollSnapType.startsWith('x');
        }
    }
    return true;
}

/** Where a control comes to rest, or nothing when it is drawn anew meanwhile. */
async function findPlace(control: Locator, timeout?: number): Promise<Place | undefined> {
    const handle = await control.elementHandle({timeout});
    if (!handle) {
        return undefined;
    }
    await control.page().waitForFunction(canBeReached, handle, {timeout: timeout ?? REACHED_WITHIN_MS});
    if (AMOUNT_TO_PAY.test((await handle.textContent()) ?? '')) {
        await control.page().waitForTimeout(DOUBLE_PRESS_MS);
    }
    const box = await handle
        .waitForElementState('stable', {timeout})
        .then(() => handle.boundingBox())
        .catch(() => null);
    return box ? {x: box.x + box.width / 2, y: box.y + box.height / 2} : undefined;
}

/**
 * Journeys press as somebody does who looks first. What has come to lie where the last press was is pressed once it can have been seen: any
 * sooner, the app takes it for the second half of a double press. Who presses in a hurry is played by `Hurried`.
 */
export function pressCalmly(page: Page): void {
    if (isCalm) {
        return;
    }
    isCalm = true;
    const locators: Locator = Object.getPrototypeOf(page.locator('body'));
    for (const name of ['click', 'dblclick'] as const) {
        const press = locators[name];
        locators[name] = async function (this: Locator, options) {
            if (options?.trial || options?.position) {
                return press.call(this, options);
            }
            const last = lastPlaces.get(this.page());
            const place = await findPlace(this, options?.timeout);
            if (last && place && Math.hypot(place.x - last.x, place.y - last.y) <= REACH) {
                await this.page().waitForTimeout(DOUBLE_PRESS_MS);
            }
            if (place) {
                lastPlaces.set(this.page(), place);
            }
            return press.call(this, options);
        };
    }

    const keyboards: Keyboard = Object.getPrototypeOf(page.keyboard);
    const press = keyboards.press;
    keyboards.press = async function (this: Keyboard, key, options) {
        if (PRESSING_KEYS.has(key) && lastKeys.get(this) === key) {
            await new Promise((resolve) => setTimeout(resolve, DOUBLE_PRESS_MS));
        }
        lastKeys.set(this, key);
        return press.call(this, key, options);
    };
}
