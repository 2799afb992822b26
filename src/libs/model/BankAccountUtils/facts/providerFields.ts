import type {CorpayFormField} from '@/types';

/** What can be chosen in a field of the provider: its own list, or the regions of a country. Nothing where people type. */
export function listProviderChoices({valueSet = [], links = []}: Pick<CorpayFormField, 'links' | 'valueSet'>): Array<{code: string; text: string}> {
    const regions = links[0]?.content?.regions ?? [];
    return valueSet.length > 0 ? valueSet.map(({code, id = '', text}) => ({code: code ?? id, text})) : regions.map(({code, name: text}) => ({code, text}));
}
