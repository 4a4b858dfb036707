/** The microphone or the camera of a call. */
export interface Switch {
  /** What the person has asked for. */
  wantsOff: boolean;
  /** What the meeting says; nothing until it has said anything. */
  isOff?: boolean;
  /** The meeting has not confirmed yet. */
  isChanging: boolean;
}

/** What somebody has turned off earlier in the visit stays off. */
export const begun = (wantsOff: boolean): Switch => ({ wantsOff, isChanging: wantsOff });

export const pressed = (before: Switch): Switch => ({ ...before, wantsOff: !before.wantsOff, isChanging: true });

/** The meeting tells its state, or nothing when its page has loaded anew. */
export const told = ({ wantsOff, isChanging }: Switch, isOff?: boolean): Switch => {
  if (isOff === undefined) return { wantsOff, isChanging: wantsOff };
  // Nobody has asked: the doctor may have turned it off.
  if (!isChanging) return { wantsOff: isOff, isOff, isChanging };
  return { wantsOff, isOff, isChanging: isOff !== wantsOff };
};
