import type { ComponentType } from 'react';
import type { MeetingProps } from './types';

export type { MeetingCommands, MeetingProps } from './types';

/** The app ships no video-meeting client for phones yet. */
export const Meeting: ComponentType<MeetingProps> | undefined = undefined;
