import {memo, type ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {splitIntoWords} from '@/components/kit/basics/TextBlock';
import {TextLink, type TextLinkProps} from '@/components/kit/basics/TextLink';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openLink} from '@/libs/actions/Link';

export type TextLinkBlockProps = Omit<TextLinkProps, 'children' | 'tabIndex'> & {
    text: string;
    /** Stands before the first word. */
    prefixIcon?: ReactNode;
};

/** A link as single words, which flow with whatever else stands in their row. */
export const TextLinkBlock = memo(function TextLinkBlock({text, prefixIcon, style, href, ...linkProps}: TextLinkBlockProps) {
    const styles = useThemeStyles();
    const {environmentURL} = useEnvironment();

    return (
        <PressableWithoutFeedback
            // A box that takes no part in the layout cannot have the keyboard, so the first word stands for the whole link.
            accessible={false}
            style={styles.dContents}
            onPress={() => {
                if (href) {
                    openLink(href, environmentURL);
                }
            }}
        >
            {splitIntoWords(text).map((word, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a word is known by its place
                <View key={index} style={[styles.dInlineFlex, styles.flexRow, styles.alignItemsCenter]} aria-hidden={index > 0 || undefined}>
                    {index === 0 && !!prefixIcon && (
                        <>
                            {prefixIcon}
                            <Text> </Text>
                        </>
                    )}
                    <TextLink
                        {...linkProps}
                        href={href}
                        style={style}
                        accessibilityLabel={index === 0 ? text.trim() : undefined}
                        tabIndex={index === 0 ? 0 : -1}
                    >
                        {word}
                    </TextLink>
                </View>
            ))}
        </PressableWithoutFeedback>
    );
});
