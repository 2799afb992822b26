export {modifyRoomName} from '@/components/kit/inputs/RoomNameInput';
export {FormProvider, type FormProviderProps} from './FormProvider';
export {InputWrapper} from './InputWrapper';
export type {FormInputComponent, FormInputErrors, FormRef, InputWrapperProps} from './types';
