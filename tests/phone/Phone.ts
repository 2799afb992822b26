import {act, type ReactElement} from 'react';
import {AppRegistry, DeviceEventEmitter, Platform, type RootTag} from 'react-native';
import {createRoot, type TestInstance} from 'test-renderer';
import {CONST} from '@/CONST';
import {DOUBLE_PRESS_MS} from '@/libs/ui/strayPresses/rule';
import {findBadStyles} from './findBadStyles';
import {connection, mockScreen} from './nativeModules';

const STEP_MS = 20;
/** On a busy machine a page takes a while, most of all when its code was changed. */
const PATIENCE_MS = 120_000;

const SCREEN = {width: 390, height: 844};
const ROW_HEIGHT = 48;

/** An iPhone's touches tell a time that stood still while it slept. */
const SLEPT_MS = Platform.OS === 'ios' ? 8 * 60 * 60 * 1000 : 0;

/** Only the phone itself can make one, and to its types that is no number. */
const ROOT_TAG = 1 as unknown as RootTag;

/** What marks a text as one that runs from left to right cannot be seen. */
export const readText = (node: TestInstance): string =>
    node.children
        .map((child) => (typeof child === 'string' ? child : readText(child)))
        .join('')
        .replace(/\u200e/g, '');

/** A page below another one stays drawn, but nobody can see or touch it. */
function isHidden(node: TestInstance): boolean {
    for (let current: TestInstance | null = node; current; current = current.parent) {
        const {style, accessibilityElementsHidden, importantForAccessibility, pointerEvents} = current.props;
        const isGone = [style].flat(9).some((part) => part?.display === 'none');
        if (isGone || accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants' || pointerEvents === 'none') {
            return true;
        }
    }
    return false;
}

const createScreen = () => createRoot({textComponentTypes: ['Text', 'RCTText']});

/** A phone with the app on it: what stands on its screen, and what a person does there. */
export class Phone {
    private readonly laidOut = new WeakSet<object>();

    private root = createScreen();

    /** Starts the app as the phone does. */
    async start(): Promise<void> {
        AppRegistry.runApplication('main', {rootTag: ROOT_TAG, initialProps: {}});
        if (!mockScreen.element) {
            throw new Error('The app gave the phone nothing to draw.');
        }
        await this.draw(mockScreen.element);
    }

    async draw(element: ReactElement): Promise<void> {
        await act(async () => this.root.render(element));
    }

    async stop(): Promise<void> {
        // What was just asked for may still be loading.
        await this.wait(100);
        await act(async () => this.root.unmount());
    }

    /** Ends the app, as a phone does that needs the memory, and opens it again. */
    async restart(): Promise<void> {
        await this.stop();
        this.root = createScreen();
        await this.start();
    }

    /** What somebody sees or hears under this name, the topmost one last. */
    findAll(name: string): TestInstance[] {
        return this.root.container.queryAll(
            (node) =>
                (node.props.accessibilityLabel === name ||
                    node.props['aria-label'] === name ||
                    node.props.testID === name ||
                    (/Text$/.test(node.type) && readText(node) === name)) &&
                !isHidden(node),
        );
    }

    /** Also on the pages beneath the one in sight. */
    findDrawn(testID: string): TestInstance[] {
        return this.root.container.queryAll(({props}) => props.testID === testID);
    }

    /** What the system gets for the pages and areas that lie on one another, the topmost one last. */
    private findScreens(): TestInstance[] {
        return this.root.container.queryAll(({type, props}) => /^RNS\w*Screen$/.test(type) && !!props.stackPresentation);
    }

    /** How the system is asked to lay this area over the one beneath it. */
    readPresentation(areaName: string): string | undefined {
        return this.findScreens().findLast(({props}) => props.screenId.startsWith(`${areaName}-`))?.props.stackPresentation;
    }

    /** The swipe from the left edge of an iPhone. The system has taken the area away already when it tells the app. */
    async swipeAway(areaName: string): Promise<void> {
        const screen = this.findScreens().findLast(({props}) => props.screenId.startsWith(`${areaName}-`));
        await act(async () => screen?.props.onDismissed({nativeEvent: {dismissCount: 1}}));
    }

    /** Turns the phone, or turns it back. */
    async turn(isOnItsSide: boolean): Promise<void> {
        const {width, height} = isOnItsSide ? {width: SCREEN.height, height: SCREEN.width} : SCREEN;
        const window = {width, height, scale: 2, fontScale: 1};
        await act(async () => DeviceEventEmitter.emit('didUpdateDimensions', {window, screen: window}));
    }

    findBadStyles(): string[] {
        return findBadStyles(this.root.container);
    }

    /** The texts that hold a view. A phone cannot break their lines or align them properly. */
    findViewsInTexts(): string[] {
        return this.root.container
            .queryAll((node) => /(?<!SVG)Text$/.test(node.type) && node.queryAll(({type}) => !/Text$/.test(type)).length > 0)
            .map(readText);
    }

    has(name: string): boolean {
        return this.findAll(name).length > 0;
    }

    /** What a screen reader says of each thing that has this name. */
    read(name: string): string[] {
        return this.findAll(name).map((node) => node.props.accessibilityLabel ?? readText(node));
    }

    /** Everything on the screen that can be read, for messages. */
    readScreen(): string {
        const texts = this.root.container.queryAll((node) => /Text$/.test(node.type) && !isHidden(node), {matchDeepestOnly: true});
        return texts.map((node) => readText(node) || `[${node.props.accessibilityLabel ?? node.props.placeholder ?? ''}]`).join(' | ');
    }

    /** The phone tells each view where it stands. Lists wait for that before they draw more than their first rows. */
    private async layOut(): Promise<void> {
        const waiting = this.root.container.queryAll(({props}) => typeof props.onLayout === 'function' && !this.laidOut.has(props.onLayout));
        if (waiting.length === 0) {
            return;
        }
        await act(async () => {
            for (const {props, type} of waiting) {
                this.laidOut.add(props.onLayout);
                props.onLayout({
                    persist: () => {},
                    nativeEvent: {layout: {x: 0, y: 0, width: SCREEN.width, height: /ScrollView/.test(type) ? SCREEN.height : ROW_HEIGHT}},
                });
            }
        });
    }

    async waitUntil(what: string, condition: () => boolean): Promise<void> {
        const end = Date.now() + PATIENCE_MS;
        while (!condition()) {
            if (Date.now() > end) {
                throw new Error(`Waited in vain for ${what}. The screen shows: ${this.readScreen()}`);
            }
            await this.wait(STEP_MS);
        }
    }

    async wait(milliseconds: number): Promise<void> {
        await this.during(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));
        await this.layOut();
    }

    /** For what takes time outside the phone. The app goes on meanwhile. */
    during<Result>(work: () => Promise<Result>): Promise<Result> {
        return act(work);
    }

    see(name: string): Promise<void> {
        return this.waitUntil(`"${name}"`, () => this.has(name));
    }

    seeNo(name: string): Promise<void> {
        return this.waitUntil(`"${name}" to go`, () => !this.has(name));
    }

    private async find(name: string, property: string): Promise<TestInstance> {
        const search = () => {
            for (const node of this.findAll(name).reverse()) {
                for (let current: TestInstance | null = node; current; current = current.parent) {
                    if (typeof current.props[property] === 'function') {
                        return current;
                    }
                }
            }
        };
        await this.waitUntil(`"${name}" with ${property}`, () => !!search());
        return search() as TestInstance;
    }

    async press(name: string): Promise<void> {
        const control = await this.find(name, 'onClick');
        const event = {currentTarget: control, target: control, stopPropagation: () => {}, preventDefault: () => {}, nativeEvent: {}};
        await act(async () => control.props.onClick(event));
    }

    /** One after another, as a finger does: presses in one frame count as one. */
    async pressInTurn(...names: string[]): Promise<void> {
        for (const name of names) {
            await this.press(name);
            await this.wait(CONST.ANIMATED_TRANSITION);
        }
    }

    /** For a button that needs the connection: on a machine too busy to answer, the app takes itself to be offline for a while. */
    async pressWhenEnabled(name: string): Promise<void> {
        await this.waitUntil(`"${name}" to be enabled`, () => this.findAll(name).some(({props}) => props.onClick && !props.accessibilityState?.disabled));
        await this.press(name);
    }

    /** Words inside a text are no view, and hear of a press in a way of their own. */
    async pressLink(name: string): Promise<void> {
        const link = await this.find(name, 'onPress');
        await act(async () => link.props.onPress({preventDefault: () => {}, stopPropagation: () => {}, nativeEvent: {}}));
    }

    /** A finger that comes down at a place of the screen. Other presses have none, like those of a screen reader. */
    async touch(name: string, pageX: number, pageY: number): Promise<void> {
        const control = await this.find(name, 'onResponderGrant');
        const nativeEvent = {pageX, pageY, timestamp: performance.now() - SLEPT_MS};
        const event = {currentTarget: {measure: () => {}}, target: control, persist: () => {}, preventDefault: () => {}, nativeEvent};
        await act(async () => control.props.onResponderGrant(event));
        await act(async () => control.props.onResponderRelease(event));
    }

    /** Holds a finger on something for longer than a press takes, once it can have been seen. */
    async longPress(name: string): Promise<void> {
        await this.wait(DOUBLE_PRESS_MS);
        const control = await this.find(name, 'onResponderGrant');
        const event = {currentTarget: {measure: () => {}}, target: control, persist: () => {}, preventDefault: () => {}, nativeEvent: {pageX: 100, pageY: 100}};
        await act(async () => control.props.onResponderGrant(event));
        await this.wait(600);
        await act(async () => control.props.onResponderRelease(event));
    }

    /** Pulls the topmost list down, to have it loaded anew. */
    async pullDown(): Promise<void> {
        const list = this.root.container.queryAll((node) => !!node.props.refreshControl && !isHidden(node)).at(-1);
        if (!list) {
            throw new Error(`Nothing can be pulled down. The screen shows: ${this.readScreen()}`);
        }
        await act(async () => list.props.refreshControl.props.onRefresh());
    }

    /** Puts the keyboard into a field. */
    async focus(name: string): Promise<void> {
        const input = await this.find(name, 'onChangeText');
        await act(async () => input.props.onFocus({currentTarget: input, target: input, nativeEvent: {}}));
    }

    async type(name: string, text: string): Promise<void> {
        const input = await this.find(name, 'onChangeText');
        await act(async () => {
            input.props.onKeyPress?.({preventDefault: () => {}, nativeEvent: {key: text.at(-1) ?? 'Backspace'}});
            input.props.onChangeText(text);
        });
    }

    /** A field of several lines submits only if it was told so. */
    async pressEnter(name: string): Promise<void> {
        const input = await this.find(name, 'onChangeText');
        const text = readText(input);
        const {multiline, submitBehavior = multiline ? 'newline' : 'submit', onChangeText, onSubmitEditing} = input.props;
        await act(async () => (submitBehavior === 'newline' ? onChangeText(`${text}\n`) : onSubmitEditing?.({nativeEvent: {text}})));
    }

    async setKeyboardHeight(height: number): Promise<void> {
        await act(async () =>
            DeviceEventEmitter.emit(height > 0 ? 'keyboardDidShow' : 'keyboardDidHide', {
                endCoordinates: {screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height},
            }),
        );
    }

    /** The button of an Android phone itself, or its gesture. A dialog is a window of its own, and hears of it first. */
    async pressBack(): Promise<void> {
        const dialog = this.root.container.queryAll(({type, props}) => type === 'Modal' && props.visible).at(-1);
        await act(async () => (dialog ? dialog.props.onRequestClose() : DeviceEventEmitter.emit('hardwareBackPress')));
    }

    async setConnected(isConnected: boolean): Promise<void> {
        connection.isConnected = isConnected;
        connection.type = isConnected ? 'wifi' : 'none';
        await act(async () => DeviceEventEmitter.emit('netInfo.networkStatusDidChange', {...connection}));
    }
}
