import {StringUtils} from './StringUtils';

const CODE_LENGTH = 2;

/** `searchValue` is the code of two letters with the name right behind it, both put through `sanitizeString`. */
type PlaceOption = {value: string; text: string; searchValue: string};

const putFirst = <Option>(options: readonly Option[], isBetter: (option: Option) => boolean) => [
    ...options.filter(isBetter),
    ...options.filter((option) => !isBetter(option)),
];

/** The countries or states that a typed text may mean, the likeliest first. */
export function searchOptions<Option extends PlaceOption>(searchText: string, options: readonly Option[]): readonly Option[] {
    const wanted = StringUtils.sanitizeString(searchText);
    if (!wanted) {
        return searchText ? [] : options;
    }
    const found = options.filter(({searchValue}) => searchValue.includes(wanted));
    const byName = putFirst(found, ({searchValue}) => searchValue.startsWith(wanted, CODE_LENGTH));
    const raw = searchText.toLowerCase().trim();
    return putFirst(byName, ({text, value}) => (raw === wanted ? value.toLowerCase() === wanted : text.toLowerCase().includes(raw)));
}
