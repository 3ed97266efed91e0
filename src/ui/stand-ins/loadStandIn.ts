/** Shown by each route whose screen is not built yet. */
export const loadStandIn = () => require('./StandIn').StandIn;
