export * from './AddressSearch';
export * from './LocationErrorMessage';
export {useLocationBias} from './useLocationBias';
