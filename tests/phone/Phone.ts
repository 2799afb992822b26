import {act} from 'react';
import {AppRegistry, DeviceEventEmitter} from 'react-native';
import {createRoot, type TestInstance} from 'test-renderer';
import {connection, mockScreen} from './nativeModules';

const STEP_MS = 20;
const PATIENCE_MS = 8000;

const readText = (node: TestInstance): string => node.children.map((child) => (typeof child === 'string' ? child : readText(child))).join('');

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

/** A phone with the app on it: what stands on its screen, and what a person does there. */
export class Phone {
    private readonly root = createRoot({textComponentTypes: ['Text', 'RCTText']});

    /** Starts the app as the phone does. */
    async start(): Promise<void> {
        AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}});
        const {element} = mockScreen;
        if (!element) {
            throw new Error('The app gave the phone nothing to draw.');
        }
        await act(async () => this.root.render(element));
    }

    async stop(): Promise<void> {
        await act(async () => this.root.unmount());
    }

    /** What somebody sees or hears under this name, the topmost one last. */
    private findAll(name: string): TestInstance[] {
        return this.root.container.queryAll(
            (node) => (node.props.accessibilityLabel === name || node.props['aria-label'] === name || node.props.testID === name || (/Text$/.test(node.type) && readText(node) === name)) && !isHidden(node),
        );
    }

    has(name: string): boolean {
        return this.findAll(name).length > 0;
    }

    /** Everything on the screen that can be read, for messages. */
    readScreen(): string {
        const texts = this.root.container.queryAll((node) => /Text$/.test(node.type) && !isHidden(node), {matchDeepestOnly: true});
        return texts.map((node) => readText(node) || `[${node.props.accessibilityLabel ?? node.props.placeholder ?? ''}]`).join(' | ');
    }

    private async waitUntil(what: string, condition: () => boolean): Promise<void> {
        const end = Date.now() + PATIENCE_MS;
        while (!condition()) {
            if (Date.now() > end) {
                throw new Error(`Waited in vain for ${what}. The screen shows: ${this.readScreen()}`);
            }
            await this.wait(STEP_MS);
        }
    }

    async wait(milliseconds: number): Promise<void> {
        await act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));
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

    async type(name: string, text: string): Promise<void> {
        const input = await this.find(name, 'onChangeText');
        await act(async () => input.props.onChangeText(text));
    }

    /** The button of an Android phone itself, or its gesture. */
    async pressBack(): Promise<void> {
        await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    }

    async setConnected(isConnected: boolean): Promise<void> {
        connection.isConnected = isConnected;
        connection.type = isConnected ? 'wifi' : 'none';
        await act(async () => DeviceEventEmitter.emit('netInfo.networkStatusDidChange', {...connection}));
    }
}
