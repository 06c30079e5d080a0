import { Typography } from '@/ui/text/Typography';

/** Above a part of the details; its text is a translation key. */
export const Heading = ({ children }: { children: string }) => (
  <Typography role="heading" translatable toTitleCase bold size={14} color="primary">
    {children}
  </Typography>
);
