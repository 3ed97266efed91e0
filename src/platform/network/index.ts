import NetInfo from '@react-native-community/netinfo';

export type NetworkAnswer = {
  isConnected: boolean;
  connectionType: string;
  cellularGeneration: string | null;
};

export async function readNetwork(): Promise<NetworkAnswer> {
  const { isConnected, type, details } = await NetInfo.fetch();
  const generation = type === 'cellular' ? details.cellularGeneration : null;
  // The service says null while it does not know yet, which is no loss of connection.
  return { isConnected: isConnected !== false, connectionType: type, cellularGeneration: generation };
}
