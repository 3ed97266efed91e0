/** For searches: an iPhone types ’ where other keyboards, and most lists, have '. */
export const straightenApostrophes = (text: string) => text.replace(/’/g, "'");
