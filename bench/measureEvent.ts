import type {Page} from '@playwright/test';

export type Measured = {time: number; work: number};

/** From an event until what it leads to has been painted, and the processor's share of it. @param readWork from `meterWork` */
export async function measureEvent(
    page: Page,
    readWork: () => Promise<number>,
    event: 'keydown' | 'pointerup',
    selector: string,
    act: () => Promise<void>,
): Promise<Measured> {
    const before = await readWork();
    await page.evaluate(
        ({type, wanted}) => {
            Reflect.deleteProperty(window, 'measured');
            addEventListener(
                type,
                ({timeStamp}) => {
                    const look = () =>
                        document.querySelector(wanted)
                            ? setTimeout(() => Reflect.set(window, 'measured', performance.now() - timeStamp))
                            : requestAnimationFrame(look);
                    requestAnimationFrame(look);
                },
                {capture: true, once: true},
            );
        },
        {type: event, wanted: selector},
    );
    await act();
    const time = await page.waitForFunction(() => Reflect.get(window, 'measured'));
    await page.waitForTimeout(150);
    return {time: Number(await time.jsonValue()), work: (await readWork()) - before};
}
