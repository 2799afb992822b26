export * from './AddressSearch';
export type {AddressSearchValues, ShortPlace} from './addressValues';
export * from './LocationErrorMessage';
export {useLocationBias} from './useLocationBias';
