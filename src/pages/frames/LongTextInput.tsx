import {TextInput, type TextInputProps, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {updateMultilineInputRange} from '@/libs/ui/updateMultilineInputRange';

const MAX_HEIGHT = 320;

/** The only field of its page, for formatted text. It takes the keyboard with the caret at the end. */
export function LongTextInput({ref, ...props}: TextInputProps) {
    const {inputCallbackRef} = useAutoFocusInput();
    const inputRef = useMergedRefs<TextInputRef>(ref, (input) =>
        inputCallbackRef(
            input && {
                focus: () => {
                    updateMultilineInputRange(input);
                    input.focus();
                },
            },
        ),
    );
    return <TextInput type="markdown" maxAutoGrowHeight={MAX_HEIGHT} {...props} ref={inputRef} />;
}
