/*
 * Draws a titled set of pictures of which one can be chosen, laid out in wrapping rows. It keeps
 * no state: the caller passes the chosen ID in and learns of a press through `onSelect`, so the
 * ring moves when the caller renders again with the new ID.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * `id` serves as the React key and is compared with the chosen ID, so it has to be unique within a
 * grid.
 */
export type AvatarChoice = {id: string; label: string; drawing: ReactNode};

type AvatarGridProps = {title: string; choices: readonly AvatarChoice[]; selectedID: string | undefined; onSelect: (id: string) => void};

/**
 * Each picture has a border of this width, transparent unless chosen, so that choosing one doesn't
 * shift its neighbours.
 */
const RING = 3;
/** The pictures fill the width of a panel. */
const GRID = {maxWidth: 400};
/**
 * Four to a row: at the full width of 400, each cell gets 100.
 */
const CELL = {width: '25%'} as const;

/** Pictures to choose one from. */
export function AvatarGrid({title, choices, selectedID, onSelect}: AvatarGridProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Without choices the title goes too. This happens to the letters when the name has no letter
    // or digit.
    if (choices.length === 0) {
        return null;
    }
    return (
        <View style={styles.pt5}>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textLabelSupporting, styles.pb3]}>
                {title}
            </Text>
            <View role="radiogroup" aria-label={title} style={[styles.flexRow, styles.flexWrap, styles.rowGap2, GRID]}>
                {choices.map(({id, label, drawing}) => (
                    <View key={id} style={[styles.alignItemsCenter, CELL]}>
                        <PressableWithoutFeedback
                            role="radio"
                            accessibilityLabel={label}
                            aria-checked={id === selectedID}
                            onPress={() => onSelect(id)}
                            style={{padding: 2, borderWidth: RING, borderRadius: 999, borderColor: id === selectedID ? theme.success : 'transparent'}}
                        >
                            <View style={{borderRadius: 999, overflow: 'hidden'}}>{drawing}</View>
                        </PressableWithoutFeedback>
                    </View>
                ))}
            </View>
        </View>
    );
}
