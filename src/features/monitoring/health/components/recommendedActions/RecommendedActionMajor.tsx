/*
 * Offers both ways to regenerate and closes with a note whose wording depends on the customer. It
 * takes no soot load, since the advice is the same at any load.
 */
import { useAdviceText } from '@/features/monitoring/health/hooks/useAdviceText';
import { useIsZeltCustomer } from '@/features/monitoring/health/hooks/useIsZeltCustomer';
import { Typography } from '@/ui/text/Typography';
import { Rule } from '../details/Rule';
import { IconRow } from './IconRow';
import { RegenerationChoices } from './RegenerationChoices';

export function RecommendedActionMajor() {
  const say = useAdviceText();
  // Both values are translation keys, which say turns into text below.
  const closing = useIsZeltCustomer()
    ? 'dpf_recommended_actions_zelt_default'
    : 'dpf_recommended_actions_major_info';
  return (
    <>
      <RegenerationChoices />
      <Rule />
      <IconRow icon="information-outline" color="primary">
        <Typography capitalize>{say(closing)}</Typography>
      </IconRow>
      <Rule />
    </>
  );
}
