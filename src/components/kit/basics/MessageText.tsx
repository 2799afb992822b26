import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text, type TextProps} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {isPlainTranslationKey} from '@/libs/text/Localize';

const MARKUP = /<\/?[a-z][^<>]*>|&[a-z\d#]+;/i;

export type MessageTextProps = Omit<TextProps, 'children'> & {
    /** The message itself, or the translation key under which it was stored. */
    message: string;
    /** Links and emphasis in the message work. Otherwise it is shown as it was written. */
    isHTML?: boolean;
};

/** A notice or an error as records and forms hold it. */
export function MessageText({message, isHTML = false, ...props}: MessageTextProps) {
    const {translate} = useLocalize();
    const text = isPlainTranslationKey(message) ? translate(message) : message;
    return <Text {...props}>{isHTML && MARKUP.test(text) ? <RenderHTML html={text} /> : text}</Text>;
}
