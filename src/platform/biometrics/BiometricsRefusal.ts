/** The phone has answered a prompt with "no": a cancelled one, an unknown finger. Any other error is a broken prompt. */
export class BiometricsRefusal extends Error {}
