import type {CDPSession, Locator, Page} from '@playwright/test';
import {expect} from './app';

/** Longer than somebody takes to press twice, and shorter than they take to read. */
const READING_MS = 700;

/** What moves money, or does the opposite when it comes twice. */
const WATCHED_COMMAND = /\/api\/((?:Approve|Complete|Create|Pay|Request|Send|Split|Start|Submit|Track)\w*|TogglePinnedChat|UpdateCompanyCard)/;

/** Runs in the page. Gives the controls that presses reach from now on. */
function listenForPresses(): Element[] {
    const pressed: Element[] = [];
    const listen = ({isTrusted, target}: Event) => {
        const control = target instanceof Element && isTrusted ? target.closest('[role], a, button, input') : undefined;
        pressed.push(...(control && !pressed.includes(control) ? [control] : []));
    };
    document.addEventListener('click', listen, {capture: true, signal: AbortSignal.timeout(5000)});
    return pressed;
}

/** Somebody in a hurry: whatever they press, they press twice. Then they look up. */
export class Hurried {
    private readonly sent: string[] = [];

    private readonly wanted: RegExp[] = [];

    private constructor(
        private readonly page: Page,
        private readonly devTools: CDPSession,
        private readonly isTouching: boolean,
        private readonly gap: number,
    ) {
        page.on('request', (request) => this.sent.push(...(WATCHED_COMMAND.exec(request.url())?.slice(1) ?? [])));
    }

    static async watch(page: Page, size: 'phone' | 'wide', gap: number): Promise<Hurried> {
        return new Hurried(page, await page.context().newCDPSession(page), size === 'phone', gap);
    }

    /** The browser is told when each press was made, so that the gap is the same on a busy machine. */
    private async pressAt(point: {x: number; y: number}, timestamp: number): Promise<void> {
        if (this.isTouching) {
            await this.devTools.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [point], timestamp});
            await this.devTools.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: [], timestamp: timestamp + 0.02});
        } else {
            const mouse = {...point, button: 'left', clickCount: 1} as const;
            await this.devTools.send('Input.dispatchMouseEvent', {...mouse, type: 'mousePressed', timestamp});
            await this.devTools.send('Input.dispatchMouseEvent', {...mouse, type: 'mouseReleased', timestamp: timestamp + 0.02});
        }
    }

    async press(control: Locator): Promise<void> {
        // It is there, at rest, and nothing lies over it. Of a click that is only tried the app would hear, and take the next one for its second half.
        await control.hover({trial: true});
        const box = await control.boundingBox();
        if (!box) {
            throw new Error('There is nothing to press.');
        }
        const point = {x: box.x + box.width / 2, y: box.y + box.height / 2};
        const pressed = await this.page.evaluateHandle(listenForPresses);
        const start = Date.now();
        await this.pressAt(point, start / 1000);
        await this.page.waitForTimeout(Math.max(0, start + this.gap - Date.now()));
        await this.pressAt(point, (start + this.gap) / 1000);
        await this.page.waitForTimeout(READING_MS);
        const names = await pressed.evaluate((controls) => controls.map((one) => one.getAttribute('aria-label') ?? one.textContent));
        expect(new Set(names).size, `Both presses were meant for one control, and reached ${names.join(' and ')}`).toBeLessThan(2);
    }

    async pressEnter(): Promise<void> {
        const start = Date.now();
        const enter = {key: 'Enter', code: 'Enter', windowsVirtualKeyCode: 13} as const;
        for (const at of [start, start + this.gap]) {
            await this.page.waitForTimeout(Math.max(0, at - Date.now()));
            await this.devTools.send('Input.dispatchKeyEvent', {...enter, type: 'keyDown', text: '\r', timestamp: at / 1000});
            await this.devTools.send('Input.dispatchKeyEvent', {...enter, type: 'keyUp', timestamp: at / 1000 + 0.02});
        }
        await this.page.waitForTimeout(READING_MS);
    }

    /** Nothing has been sent but what was wanted before, and this. */
    async expectSent(...commands: RegExp[]): Promise<void> {
        this.wanted.push(...commands);
        await expect.poll(() => this.sent).toEqual(this.wanted.map((command) => expect.stringMatching(command)));
    }
}
