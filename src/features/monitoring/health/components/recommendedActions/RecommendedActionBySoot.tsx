/*
 * Shows the statement that getSootAdvice picks for a health and load, then either its single
 * action or, without one, both regeneration choices.
 */
import { getSootAdvice } from '@/features/monitoring/health/advice';
import { useAdviceText } from '@/features/monitoring/health/hooks/useAdviceText';
import { Typography } from '@/ui/text/Typography';
import { Fact } from '../details/Fact';
import { Rule } from '../details/Rule';
import { RegenerationChoices } from './RegenerationChoices';

/** For a filter of good or nearly good health, whose load decides how urgent a regeneration is. */
export function RecommendedActionBySoot({ health, sootStatus }: { health: number; sootStatus?: number }) {
  const say = useAdviceText();
  // Health 0 with load 2, for example, gives the single text 'DPF_recommendedActions_major2'. An
  // undefined load means unknown, which is a case of its own.
  const advice = getSootAdvice(health, sootStatus);
  if (!advice) return null;
  return (
    <>
      <Typography>{say(advice.statement)}</Typography>
      {advice.single ? (
        <>
          <Fact label={advice.single.label}>{say(advice.single.text)}</Fact>
          <Rule />
        </>
      ) : (
        <RegenerationChoices />
      )}
    </>
  );
}
