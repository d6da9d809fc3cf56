/*
 * Draws a picture from the calendar's folder by its bare name; callers may pass everything but a
 * source.
 */
import type { ComponentProps } from 'react';
import { SizedPicture } from '#/ui/pictures/SizedPicture';

type Props = Omit<ComponentProps<typeof SizedPicture>, 'source'> & { name: string };

export const CalendarPicture = ({ name, ...props }: Props) => (
  <SizedPicture {...props} source={`orv-app/calendar/${name}.png`} />
);
