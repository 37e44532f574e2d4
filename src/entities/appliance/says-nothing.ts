/** The gateway has answered, and the appliance has not. */
export const saysNothing = (reply: object) => Object.keys(reply).length === 0;
