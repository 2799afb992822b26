export {AddressFormFields, type AddressFormFieldsProps} from './AddressFormFields';
export {AddressStep, type AddressStepProps} from './AddressStep';
export {DateOfBirthStep, type DateOfBirthStepProps} from './DateOfBirthStep';
export {FullNameStep, type FullNameStepProps} from './FullNameStep';
export {HelpLinks} from './HelpLinks';
export {PatriotActLink} from './PatriotActLink';
export {RegistrationNumberStep, type RegistrationNumberStepProps} from './RegistrationNumberStep';
export {SingleFieldStep, type SingleFieldStepProps} from './SingleFieldStep';
