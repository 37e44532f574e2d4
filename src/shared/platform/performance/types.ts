/**
 * The one switch that turns measuring on; it gives no answer.
 */
export type Performance = {enable(): void};
