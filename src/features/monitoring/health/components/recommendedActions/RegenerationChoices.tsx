/*
 * Sets two alternatives apart by a rule that reads "or": a highway drive, or what to do when no
 * such trip is planned. All sentences pass through say, which fills in speed, duration and engine
 * hours where a text has places for them.
 */
import { HIGHWAY_DRIVE } from '@/features/monitoring/health/advice';
import { useAdviceText } from '@/features/monitoring/health/hooks/useAdviceText';
import { Typography } from '@/ui/text/Typography';
import { capitalizeWords } from '@/ui/text/textCase';
import { Fact } from '../details/Fact';
import { Rule } from '../details/Rule';
import { IconRow } from './IconRow';

/** The two ways to burn off the soot. */
export function RegenerationChoices() {
  const say = useAdviceText();
  // Fact shows its label as given, so the word is translated and capitalised here, once for both
  // rows.
  const action = capitalizeWords(say('action'));
  return (
    <>
      <IconRow icon="calendar-range-outline">
        <Typography>{say('if next trip is on the highway')}</Typography>
        <Fact label={action}>{say(HIGHWAY_DRIVE)}</Fact>
      </IconRow>
      <Rule title="or" />
      <IconRow icon="calendar-blank-outline">
        <Typography>{say('if no highway trip is planned')}</Typography>
        <Fact label={action}>{say('dpf_recommended_actions_major_2')}</Fact>
      </IconRow>
    </>
  );
}
