export const getDeviceName = async (): Promise<string> => 'Navigateur';
