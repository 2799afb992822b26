import {useLayoutEffect} from 'react';
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {noteSceneChange} from '@/libs/ui/strayPresses';

export type ActionableItem = {key: string; text: string; onPress: () => void; isPrimary?: boolean};

type ActionableItemButtonsProps = {
    items?: readonly ActionableItem[];
    layout?: 'horizontal' | 'vertical';
    primaryTextNumberOfLines?: number;
};

/** The answers under a message that asks something. */
export function ActionableItemButtons({items = [], layout = 'vertical', primaryTextNumberOfLines}: ActionableItemButtonsProps) {
    const styles = useThemeStyles();
    // With the answer they go, and what comes to lie in their place was not what a second press was for.
    useLayoutEffect(() => noteSceneChange, []);
    return (
        <View style={[layout === 'horizontal' ? [styles.flexRow, styles.flexWrap] : styles.alignItemsStart, styles.gap2, styles.mt2]}>
            {items.map(({key, text, onPress, isPrimary}) => (
                <Button key={key} text={text} success={isPrimary} onPress={onPress} primaryTextNumberOfLines={primaryTextNumberOfLines} style={styles.mw100} />
            ))}
        </View>
    );
}
