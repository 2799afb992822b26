export * from './AddressSearch';
export type {AddressSearchValues} from './addressValues';
export * from './LocationErrorMessage';
export {useLocationBias} from './useLocationBias';
