/** How long a message about a PIN stays in front of the next step. */
export const READ_MESSAGE_MS = 1500;
