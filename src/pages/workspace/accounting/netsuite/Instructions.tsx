import {View} from 'react-native';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Parser} from '@/libs/text/Parser';

/** Where to find something in NetSuite. The names of its menus are written as in a message. */
export function Instructions({text}: {text: string}) {
    const styles = useThemeStyles();
    return (
        <View style={styles.mt3}>
            <RenderHTML html={`<comment><muted-text>${Parser.replace(text)}</muted-text></comment>`} />
        </View>
    );
}
