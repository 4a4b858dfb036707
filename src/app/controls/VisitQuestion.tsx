import { Question } from '@/components/modals/Question';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { Event } from '@/utils/Event';

/** Whoever waits for a doctor and wishes for another visit would lose the place in the queue. */
export const VisitQuestion = () => {
  const { wanted } = useAppSelector(visitState);
  return (
    <Question
      isOpen={!!wanted}
      isOfApp
      title="app.visit.waitsAlready"
      description="app.visit.losesPlace"
      no="app.visit.keepPlace"
      yes="app.visit.givePlaceUp"
      onNo={() => Event.emit('VISIT_NEWS', { what: 'kept' })}
      onYes={() =>
        wanted && Event.emit('VISIT_NEWS', { what: 'requested', request: { ...wanted, givesUpPlace: true } })
      }
    />
  );
};
