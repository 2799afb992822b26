import {View} from 'react-native';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {explainUnknownValues} from '@/libs/model/SearchAutocompleteUtils';
import type {SearchQueryJSON} from '@/types';

/** A word about a value that its filter doesn't know. The results stay as they are. */
export function SearchQueryNote({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const styles = useThemeStyles();
    const note = useComputed(() => explainUnknownValues(queryJSON), [queryJSON]);
    return (
        <View role="status" style={note ? [styles.ph5, styles.pb2] : undefined}>
            <FormHelpMessage message={note} isError={false} />
        </View>
    );
}
