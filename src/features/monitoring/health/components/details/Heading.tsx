import { Typography } from '@/ui/text/Typography';

/** Above a part of the details; the title is a translation key. */
export const Heading = ({ title }: { title: string }) => (
  <Typography role="heading" translatable toTitleCase bold size={14} color="primary">
    {title}
  </Typography>
);
