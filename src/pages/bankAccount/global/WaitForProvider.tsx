/*
 * Decides whether the questions, a loading placeholder or a problem with a retry button is drawn.
 * Loading comes before the problem, because a caller such as `PicklistStep` passes a problem
 * whenever its lists are missing, even while they are being fetched.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type WaitForProviderProps = {
    isLoading: boolean;
    /** Nothing once the questions are there. */
    problem?: {text: string; buttonText: string; onPress: () => void};
    children: ReactNode;
};

/**
 * Each row takes this height plus a gap of 24, below a title area of 56. Four rows give the loader
 * a height of 4 * 76 + 56 = 360.
 */
const FIELD_HEIGHT = 52;
/**
 * Each number is both the key and the position of a row, so the rows start at 56, 132, 208 and
 * 284.
 */
const FIELDS = [0, 1, 2, 3];

/** Stands where the provider's questions will be. */
export function WaitForProvider({isLoading, problem, children}: WaitForProviderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The children come back without the offline view around them. They are not mounted before
    // this point, and if loading or a problem returns they are unmounted and lose their local
    // state.
    if (!isLoading && !problem) {
        return children;
    }
    return (
        <FullPageOfflineBlockingView>
            <View style={[styles.ph5, styles.gap5]}>
                {isLoading ? (
                    <View accessible role="status" accessibilityLabel={translate('common.loading')}>
                        <ContentLoader height={FIELDS.length * (FIELD_HEIGHT + 24) + 56} width="auto">
                            <Rect x={0} y={8} width="70%" height={24} rx={4} />
                            {FIELDS.map((field) => (
                                <Rect key={field} x={0} y={56 + field * (FIELD_HEIGHT + 24)} width="100%" height={FIELD_HEIGHT} rx={8} />
                            ))}
                        </ContentLoader>
                    </View>
                ) : (
                    !!problem && (
                        <>
                            <Text style={styles.textSupporting}>{problem.text}</Text>
                            <Button large text={problem.buttonText} onPress={problem.onPress} />
                        </>
                    )
                )}
            </View>
        </FullPageOfflineBlockingView>
    );
}
