import {useState} from 'react';
import {View} from 'react-native';
import {Circle, Rect} from 'react-native-svg';
import {ContentLoader} from '@/components/ContentLoader';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {StyleVariables} from '@/styles';

const ROW_HEIGHT = StyleVariables.optionRowHeight;

/** Stands for the rows of a list while they load. */
export function LoadingRows({hasAvatars = true}: {hasAvatars?: boolean}) {
    const styles = useThemeStyles();
    const [rowCount, setRowCount] = useState(6);
    const textStart = hasAvatars ? 72 : 20;

    return (
        <View
            style={[styles.flex1, styles.overflowHidden]}
            onLayout={({nativeEvent}) => setRowCount(Math.max(1, Math.ceil(nativeEvent.layout.height / ROW_HEIGHT)))}
        >
            <ContentLoader height={rowCount * ROW_HEIGHT}>
                {Array.from({length: rowCount}, (_row, index) => index * ROW_HEIGHT).map((top, index) => [
                    hasAvatars && <Circle key={`avatar-${top}`} cx={40} cy={top + ROW_HEIGHT / 2} r={20} />,
                    <Rect key={`title-${top}`} x={textStart} y={top + 18} width={index % 2 ? '32%' : '44%'} height={8} rx={4} />,
                    <Rect key={`text-${top}`} x={textStart} y={top + 38} width={index % 3 ? '58%' : '42%'} height={8} rx={4} />,
                ])}
            </ContentLoader>
        </View>
    );
}
