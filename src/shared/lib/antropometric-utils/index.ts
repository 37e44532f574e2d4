/** The arithmetic of scales: what a body consists of, and the units of weights and lengths. */
export * from './body-composition';
export * from './units';
