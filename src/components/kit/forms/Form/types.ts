import type {Key, ReactNode} from 'react';
import type {BlurEvent, GestureResponderEvent, ReturnKeyTypeOptions, SubmitBehavior, TextInputSubmitEditingEvent} from 'react-native';
import type {Translate} from '@/languages';

/** Decides what an input starts with when nothing else does. */
export type ValueType = 'string' | 'boolean' | 'date';

/** Values by input ID, of whatever types the inputs have. */
export type InputValues = Readonly<Record<string, unknown>>;

/** Messages by input ID. An empty record lets the form submit. */
export type FormInputErrors<Values = InputValues> = Partial<Record<keyof Values & string, string>>;

/** What a form can do with an input, as far as the input allows it. */
export type FormInputNode = {focus?: () => void};

/** What an input tells the form around it. The functions are methods, so that each input can name the type of its own value. */
export type FormInputOptions = {
    value?: unknown;
    /** What is stored now. The input follows it until somebody changes the value. */
    defaultValue?: unknown;
    valueType?: ValueType;
    /** The input begins with its default value, unless a draft of it is kept. */
    shouldUseDefaultValue?: boolean;
    /** What has been typed is there again when the form is opened the next time. */
    shouldSaveDraft?: boolean;
    /** Pressing the input does not count as having filled it in: leaving it does. */
    shouldSetTouchedOnBlurOnly?: boolean;
    /** The input keeps its own value and only starts with the default one. */
    uncontrolled?: boolean;
    submitBehavior?: SubmitBehavior;
    onValueChange?(value: unknown, key: string): void;
    onBlur?(event: BlurEvent): void;
    onPress?(event: GestureResponderEvent): void;
    onPressOut?(event: GestureResponderEvent): void;
    onTouched?(): void;
    onSubmitEditing?(event: TextInputSubmitEditingEvent): void;
};

/** What an input gets from the form around it, over its own props. */
export type RegisteredInputProps = {
    inputID: string;
    value: unknown;
    defaultValue: unknown;
    errorText: string;
    onInputChange: (value: unknown, key?: string) => void;
    onBlur: (event: BlurEvent) => void;
    onPress: (event: GestureResponderEvent) => void;
    onPressOut: (event: GestureResponderEvent) => void;
    onTouched: () => void;
    onSubmitEditing?: (event: TextInputSubmitEditingEvent) => void;
    returnKeyType?: ReturnKeyTypeOptions;
};

/** Any component that takes what a form hands to its inputs. */
export type FormInputComponent = (props: never) => ReactNode;

type PropsOf<Input> = Input extends (props: infer Props) => ReactNode ? Props : never;

type GivenByForm = 'inputID' | 'errorText' | 'onInputChange' | 'value' | 'defaultValue';

export type InputWrapperProps<Input extends FormInputComponent> = Omit<PropsOf<Input>, GivenByForm | keyof FormInputOptions> &
    Omit<FormInputOptions, 'shouldSetTouchedOnBlurOnly'> & {
        InputComponent: Input;
        inputID: string;
        /** The keyboard's submit key submits the form. Fields of one line do that always. */
        shouldSubmitForm?: boolean;
        key?: Key;
    };

export type Validate<Values> = (values: Values, translate: Translate) => FormInputErrors<Values>;

export type FormRef<Values = InputValues> = {
    /** Replaces all values. Inputs that are not among them start anew. */
    resetForm: (values: Partial<Values>) => void;
    resetErrors: () => void;
    submit: () => void;
};

/** Where a form lets its inputs know about it. */
export type FormContextValue = {
    registerInput: <Options extends FormInputOptions>(
        inputID: string,
        shouldSubmitForm: boolean,
        options: Options,
    ) => Omit<Options, keyof RegisteredInputProps> & RegisteredInputProps;
    /** The draft has been read, so it is certain what an input starts with. */
    isReady: boolean;
    /** Takes what an input shows, and what it would show if nobody had changed it. */
    holdValue: (inputID: string, value: unknown, storedValue: unknown) => void;
    /** Returns what takes the input out of the form again. */
    addInput: (inputID: string) => () => void;
    keepNode: (inputID: string, node: FormInputNode | null) => void;
};
