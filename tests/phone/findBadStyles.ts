/*
 * Walks a drawn tree and lists the style entries that the phone's views would not take, each as a
 * text like `View: {display: "grid"}`. isUnderstood judges an entry first by its name, against the
 * table of the phone's library, and then by its value. The same fault in many views of one type is
 * listed once.
 */
import {StyleSheet} from 'react-native';
import type {TestInstance} from 'test-renderer';

type Attribute = boolean | {process?: (value: unknown) => unknown};

/** Every style that the phone's own views know, with what reads its value. */
const KNOWN: Record<string, Attribute | undefined> = jest.requireActual('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

const IS_LENGTH =
    /^(width|height|top|left|right|bottom|start|end|flexBasis|inset.*|margin.*|padding.*|(min|max)(Width|Height)|border.*(Width|Radius)|.*[gG]ap|fontSize|lineHeight|letterSpacing)$/;
const IS_PHONE_LENGTH = /^(-?[\d.]+%|auto)$/;

const WORDS: Record<string, readonly unknown[] | undefined> = {
    display: ['flex', 'none', 'contents'],
    position: ['absolute', 'relative', 'static'],
};

function isUnderstood(name: string, value: unknown): boolean {
    const attribute = KNOWN[name];
    if (!attribute) {
        return false;
    }
    if (value === undefined || value === null || value === 'none') {
        return true;
    }
    if (WORDS[name]) {
        return WORDS[name].includes(value);
    }
    if (IS_LENGTH.test(name)) {
        // Numbers have to be finite, and texts a percentage or `auto`: 12 and '50%' pass, '12px'
        // and '1rem' do not.
        return typeof value === 'number' ? Number.isFinite(value) : IS_PHONE_LENGTH.test(String(value));
    }
    // An attribute that is just `true` has no reader, so its value is taken as it is. An empty
    // list from a reader means that it made nothing of the value, unless the value was an empty
    // text or a list itself.
    const read = typeof attribute === 'object' ? attribute.process?.(value) : value;
    return read !== undefined && read !== null && !(Array.isArray(read) && read.length === 0 && value !== '' && !Array.isArray(value));
}

/** Styles that a browser takes and a phone leaves out, or stops at. */
export function findBadStyles(root: TestInstance): string[] {
    const found = new Set<string>();
    for (const {props, type} of root.queryAll(() => true)) {
        for (const [name, value] of Object.entries(StyleSheet.flatten(props.style) ?? {})) {
            if (!isUnderstood(name, value)) {
                found.add(`${type}: {${name}: ${JSON.stringify(value)}}`);
            }
        }
    }
    return [...found];
}
