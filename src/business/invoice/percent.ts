/** 0.055 is 5.5: without the rounding 0.07 would be 7.000000000000001. Fields for numbers take two decimals. */
export const toPercent = (rate: number, decimals = 4): number => Number((rate * 100).toFixed(decimals));

export const fromPercent = (percent: number): number => Number((percent / 100).toFixed(6));
