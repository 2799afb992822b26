import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {createListFormat} from '@/platform/pluralsAndLists';

const listFormats = new Map<string, Intl.ListFormat>();

function getListFormat(): Intl.ListFormat {
    const locale = IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT;
    let format = listFormats.get(locale);
    if (!format) {
        format = createListFormat(locale);
        listFormats.set(locale, format);
    }
    return format;
}

/** Joins texts as the current language does: "Ann, Bo, and Cy". */
export function formatList(items: readonly string[]): string {
    return getListFormat().format(items);
}

export type TextElement = {kind: 'text'; content: string};

/** Joins elements such as mentions. The words between them become elements of kind "text"; the elements stay as they are. */
export function formatMessageElementList<Element extends {readonly kind: string; readonly content: string}>(
    elements: readonly Element[],
): Array<Element | TextElement> {
    let next = 0;
    return getListFormat()
        .formatToParts(elements.map(({content}) => content))
        .flatMap(({type, value}): Array<Element | TextElement> => {
            if (type === 'literal') {
                return [{kind: 'text', content: value}];
            }
            const element = elements[next];
            next += 1;
            return element ? [element] : [];
        });
}
