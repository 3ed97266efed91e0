import { addControl, button, table } from '../../controls';
import { html } from '../../html';
import { users } from '../../personas';
import { findMainPhone, mainPhones } from './mainPhones';
import { openScaAction } from './openScaAction';

addControl({
  title: 'Phones that approve operations',
  render: () =>
    table(
      ['User', 'Phone', 'PIN', 'Wrong PINs', ''],
      mainPhones().map(({ userId, deviceName, pin, wrongPins }) => [
        users().find((user) => user.id === userId)?.email,
        deviceName,
        pin,
        wrongPins,
        html`${button('unlock-pin', 'Unlock the PIN', { userId })}${button('pay-online', 'Ask to approve an online payment', { userId })}`,
      ]),
    ),
  actions: {
    'unlock-pin': ({ userId }) => {
      const phone = findMainPhone(userId);
      if (phone) phone.wrongPins = 0;
    },
    // Merchants' requests come without a type.
    'pay-online': ({ userId }) =>
      void openScaAction(userId, {
        merchantName: 'Papeterie du Modèle',
        amount: '49.9',
        currency: 'EUR',
        deviceName: 'Ordinateur',
      }),
  },
});
