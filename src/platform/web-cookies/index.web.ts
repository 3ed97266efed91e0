/** The pages are frames here: the browser keeps their cookies, and gives them to nobody else. */
export const clearWebCookies = async (): Promise<void> => {};
