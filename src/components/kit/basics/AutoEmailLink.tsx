/*
 * Cuts a text into plain runs and mailto links, in their order, and draws them inside one Text so
 * that they wrap together.
 */
import type {ReactNode} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {COMMON_CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type AutoEmailLinkProps = {
    text: string;
    style?: StyleProp<TextStyle>;
};

/** A text in which each e-mail address starts a message to it. */
export function AutoEmailLink({text, style}: AutoEmailLinkProps) {
    const styles = useThemeStyles();

    const runs: ReactNode[] = [];
    // Where the last address ended. In a text of 14 characters with a 6-character address at 4,
    // the runs are 0 to 4, the link, and 10 to 14. The pattern needs the global flag, or matchAll
    // throws.
    let end = 0;
    for (const match of text.matchAll(COMMON_CONST.REG_EXP.EXTRACT_EMAIL)) {
        const [address] = match;
        const start = match.index ?? 0;
        if (start > end) {
            runs.push(text.slice(end, start));
        }
        runs.push(
            <TextLink key={start} style={styles.emailLink} href={`mailto:${address}`}>
                {address}
            </TextLink>,
        );
        end = start + address.length;
    }
    if (end < text.length) {
        runs.push(text.slice(end));
    }
    return <Text style={style}>{end === 0 ? text : runs}</Text>;
}
