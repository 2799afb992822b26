import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {Report} from '@/types';
import {useTaskCompletion} from './useTaskCompletion';

export function TaskHeaderActionButton({report}: {report: Report}) {
    const {translate} = useLocalize();
    const {isCompleted, canToggle, toggle} = useTaskCompletion(report);
    return canToggle ? (
        <Button success={!isCompleted} text={translate(isCompleted ? 'task.markAsIncomplete' : 'task.markAsComplete')} onPress={toggle} />
    ) : null;
}
