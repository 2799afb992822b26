/*
 * Gallery examples for the pressable wrappers, for links inside a sentence and for a text that can
 * be copied. One row component draws the wrapper variants with identical props and styles, so what
 * differs on screen comes from the wrapper or from being disabled. Presses lead to an empty
 * handler.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {CopyTextToClipboard} from '@/components/kit/buttons/CopyTextToClipboard';
import {PressableWithFeedback, PressableWithoutFeedback, PressableWithSecondaryInteraction} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Family} from '../types';

const nothing = () => {};

function Row({kind}: {kind: 'feedback' | 'plain' | 'secondary' | 'disabled'}) {
    const styles = useThemeStyles();
    // Picks the component by kind. 'disabled' maps to the same wrapper as 'feedback' and differs
    // through the disabled prop below. The capital letter is required, since JSX reads a lowercase
    // tag as a built-in element.
    const Pressable = {
        feedback: PressableWithFeedback,
        plain: PressableWithoutFeedback,
        secondary: PressableWithSecondaryInteraction,
        disabled: PressableWithFeedback,
    }[kind];
    return (
        <Pressable
            role="button"
            accessibilityLabel={`Press me, ${kind}`}
            disabled={kind === 'disabled'}
            onPress={nothing}
            hoverStyle={styles.hoveredComponentBG}
            style={[styles.p4, styles.border]}
        >
            <Text>Press me</Text>
        </Pressable>
    );
}

export const pressables: Family = {
    name: 'Pressables',
    examples: [
        {name: 'With feedback', render: () => <Row kind="feedback" />},
        {name: 'Without feedback', render: () => <Row kind="plain" />},
        {name: 'With secondary interaction', render: () => <Row kind="secondary" />},
        {name: 'Disabled', render: () => <Row kind="disabled" />},
        {
            name: 'Links in text',
            isWide: true,
            // JSX drops the line break after the second link, so the explicit space keeps "notice"
            // and "before" apart. One link has an address, the other a press handler.
            render: () => (
                <Text>
                    Read the <TextLink href="https://ledgerra.example/terms">terms</TextLink> and the <TextLink onPress={nothing}>privacy notice</TextLink>{' '}
                    before you go on.
                </Text>
            ),
        },
        {
            name: 'Copy a text',
            render: () => (
                <View>
                    <CopyTextToClipboard text="expenses@ledgerra.example" />
                </View>
            ),
        },
    ],
};
