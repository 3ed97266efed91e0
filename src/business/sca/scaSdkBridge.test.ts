import { convertMessagesJsonToObject } from '@/business/sca/scaSdkBridge';

test('messages are read in reverse order, and one that cannot be read stays as it came', () => {
  const plain = { messageId: '1', timestamp: 1 };
  const unreadable = { messageId: '2', timestamp: 2, signData: '{"type":' };
  const typed = { messageId: '3', timestamp: 3, signData: '{"type":"login","deviceName":"Tablette"}' };
  const untyped = { messageId: '4', timestamp: 4, signData: '{"amount":"12.5"}' };
  expect(convertMessagesJsonToObject(JSON.stringify([plain, unreadable, typed, untyped]))).toEqual([
    { ...untyped, type: 'onlinePayment', signDataConverted: { amount: '12.5' } },
    { ...typed, type: 'login', signDataConverted: { type: 'login', deviceName: 'Tablette' } },
    unreadable,
    plain,
  ]);
});
