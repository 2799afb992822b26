// Node has much that the phones' script engine lacks or does otherwise. From here on the tests have the phones' own.
// The local server needs Node as it is, and runs in a process of its own (`serverProcess.ts`).

const LACKING: ReadonlyArray<[owner: object, name: string]> = [
    [Array.prototype, 'toSorted'],
    [Array, 'fromAsync'],
    [RegExp, 'escape'],
    [Uint8Array, 'fromBase64'],
    [globalThis, 'CompressionStream'],
    [globalThis, 'DecompressionStream'],
    [globalThis, 'WebAssembly'],
];

// `crypto` stays for the stand-in of the native encryption. scripts/checkPhoneEngine.ts keeps it out of the app.
for (const [owner, name] of LACKING) {
    Object.defineProperty(owner, name, {value: undefined, configurable: true, writable: true});
}

// It keeps `null` and lists as they are, and `fetch` then throws.
const PhoneForm: typeof FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
jest.requireActual('../../node_modules/expo/src/winter/FormData').installFormDataPatch(PhoneForm);

// A microtask: it lets no tap and no drawing in.
const {setImmediate, clearImmediate} = jest.requireActual('react-native/Libraries/Core/Timers/immediateShim');

Object.assign(globalThis, {FormData: PhoneForm, setImmediate, clearImmediate});
Object.defineProperty(globalThis, 'navigator', {value: {product: 'ReactNative'}, configurable: true, writable: true});

// On a phone each view is an element, as in a browser, but there is no document around it.
jest.requireActual('../../node_modules/react-native/src/private/setup/setUpDOM').default();

const PhoneElement = Object.defineProperty(() => {}, Symbol.hasInstance, {
    value: (thing: unknown) => typeof thing === 'object' && thing !== null && 'setNativeProps' in thing,
});
for (const name of ['Node', 'Element', 'HTMLElement']) {
    Object.defineProperty(globalThis, name, {value: PhoneElement, configurable: true, writable: true});
}
