import {parseDocument} from 'htmlparser2';
import type {ReactNode} from 'react';
import {Text, type TextProps} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import type {ThemeStyles} from '@/styles';

type MarkupNode = ReturnType<typeof parseDocument>['childNodes'][number];

/** Messages also come from the server, so a link may only lead to where a link usually leads. */
const SAFE_LINK = /^(https?:|mailto:|tel:|sms:|\/(?!\/))/i;

const MARKUP = /<\/?[a-z][^>]*>|&[a-z\d#]+;/i;

function drawNodes(nodes: readonly MarkupNode[], styles: ThemeStyles): ReactNode[] {
    return nodes.map((node, index) => {
        // The nodes of one message never change their order.
        const key = `${node.type}${index}`;
        if (node.type === 'text') {
            return node.data;
        }
        if (node.type !== 'tag') {
            return null;
        }
        const content = drawNodes(node.childNodes, styles);
        switch (node.name) {
            case 'a':
                return SAFE_LINK.test(node.attribs.href ?? '') ? (
                    <TextLink key={key} href={node.attribs.href}>
                        {content}
                    </TextLink>
                ) : (
                    content
                );
            case 'strong':
            case 'b':
                return (
                    <Text key={key} style={styles.textStrong}>
                        {content}
                    </Text>
                );
            case 'em':
            case 'i':
                return (
                    <Text key={key} style={styles.textItalic}>
                        {content}
                    </Text>
                );
            case 'br':
                return '\n';
            default:
                return content;
        }
    });
}

export type MessageTextProps = Omit<TextProps, 'children'> & {
    /** The message itself, or the translation key under which it was stored. */
    message: string;
    /** Links and emphasis in the message work. Otherwise it is shown as it was written. */
    isHTML?: boolean;
};

/** A notice or an error as records and forms hold it. */
export function MessageText({message, isHTML = false, ...props}: MessageTextProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const text = isPlainTranslationKey(message) ? translate(message) : message;
    return <Text {...props}>{isHTML && MARKUP.test(text) ? drawNodes(parseDocument(text).childNodes, styles) : text}</Text>;
}
