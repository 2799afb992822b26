import {rows} from './table.generated';

export type Industry = {id: string; value: string};
export type IndustryGroup = Industry & {options: IndustryGroup[]};

/** A sector may have several numbers: "31-33" holds 311 to 339. */
function isSectorOf({id}: Industry, code: string): boolean {
    const [first = '', last = first] = id.split('-');
    const sector = code.slice(0, 2);
    return first <= sector && sector <= last;
}

function buildTree(): IndustryGroup[] {
    const sectors: IndustryGroup[] = [];
    const byCode = new Map<string, IndustryGroup>();
    for (const [id, value] of rows) {
        const industry: IndustryGroup = {id, value, options: []};
        byCode.set(id, industry);
        const isSector = id.length === 2 || id.includes('-');
        const parent = id.length === 3 ? sectors.find((sector) => isSectorOf(sector, id)) : byCode.get(id.slice(0, -1));
        (isSector ? sectors : (parent?.options ?? sectors)).push(industry);
    }
    return sectors;
}

/** The industries by which American companies are told apart, from sectors down to single trades. */
export const NAICS: IndustryGroup[] = buildTree();

/** All that hold others, each after the one that it belongs to. */
export const ALL_NAICS: Industry[] = [];

/** By code: what is directly inside. */
export const NAICS_MAPPING_WITH_ID: Record<string, Industry[]> = {};

function getNAICSMappingWithId({id, value, options}: IndustryGroup): void {
    ALL_NAICS.push({id, value});
    NAICS_MAPPING_WITH_ID[id] = options.map((option) => ({id: option.id, value: option.value}));
    for (const option of options.filter((inner) => inner.options.length > 0)) {
        getNAICSMappingWithId(option);
    }
}

for (const sector of NAICS) {
    getNAICSMappingWithId(sector);
}

/** The industry of a code. Single trades are known by what they belong to. */
export function findIndustry(code: string): Industry | undefined {
    return ALL_NAICS.find(({id}) => id === code) ?? NAICS_MAPPING_WITH_ID[code.slice(0, -1)]?.find(({id}) => id === code);
}
