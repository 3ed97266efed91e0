/*
 * Holds the cards as the bank told them, plus a queue of changes still waiting for an answer. The
 * two update actions append to that queue straight from `extraReducers`, so a change is visible
 * before its saga has sent anything. The sagas then write a confirmed value into `list` and
 * afterwards call `endCardChange`; in the reverse order the old value would show for a moment.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { updateCardLimits, updateCardStatus } from '@/business/bank/cards/cardsActions';
import type { Card, CardChange, CardLimit, CardsState } from '@/business/bank/cards/cardsTypes';
import { mergeById } from '@/core/lists/mergeById';

/**
 * READY holds before any load too, so an empty list with READY doesn't mean that the bank has been
 * asked.
 */
const initialState: CardsState = {
  currentCardId: null,
  list: [],
  changes: [],
  cardsReady: EnumReadyStatus.READY,
};

const cardsSlice = createSlice({
  name: 'cards',
  initialState,
  reducers: {
    setCurrentCardId(state, { payload }: PayloadAction<string>) {
      state.currentCardId = payload;
    },
    /** The bank tells the limits by themselves: until then those that are known stay, or all would look off. */
    setCards(state, { payload }: PayloadAction<Card[]>) {
      // Has to read the old list before it is replaced in the last step. A card that is new here
      // starts with no limits.
      const limitsOf = (id: string) => state.list.find((card) => card.id === id)?.limits ?? [];
      const cards = payload.map((card) => ({ ...card, limits: limitsOf(card.id) }));
      state.list = mergeById(cards, state.list);
    },
    // Fields missing from the payload keep their value, and an unknown id changes nothing.
    setCard(state, { payload }: PayloadAction<Partial<Card> & { id: string }>) {
      state.list = state.list.map((card) => (card.id === payload.id ? { ...card, ...payload } : card));
    },
    updateCardLimit(state, { payload }: PayloadAction<{ cardId: string; limit: CardLimit }>) {
      const card = state.list.find(({ id }) => id === payload.cardId);
      // An answer can arrive after the card has left the store.
      if (!card) return;
      const others = card.limits.filter(({ resourceId }) => resourceId !== payload.limit.resourceId);
      // The confirmed limit moves to the front, so look limits up by `resourceId` and not by
      // position.
      card.limits = [payload.limit, ...others];
    },
    setCardLimits(state, { payload }: PayloadAction<{ cardId: string; limits: CardLimit[] }>) {
      const card = state.list.find(({ id }) => id === payload.cardId);
      if (card) card.limits = payload.limits;
    },
    setCardsReady(state, { payload }: PayloadAction<EnumReadyStatus>) {
      state.cardsReady = payload;
    },
    /**
     * The bank has answered: if it agreed, the list holds the new value by now. Changes of a kind are answered in the
     * order in which they were made.
     */
    endCardChange(state, { payload }: PayloadAction<CardChange>) {
      // Takes the oldest match. With BLO, ACT, BLO pending on one card, the answer to the first
      // BLO leaves ACT, BLO, and the card goes on showing BLO.
      const index = state.changes.findIndex(
        ({ cardId, statusCode, limit }) =>
          cardId === payload.cardId &&
          statusCode === payload.statusCode &&
          limit?.resourceId === payload.limit?.resourceId,
      );
      // Without the check, an index of -1 would make `splice` drop the newest change.
      if (index >= 0) state.changes.splice(index, 1);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(updateCardStatus, (state, { payload }) => {
        state.changes.push({ cardId: payload.id, statusCode: payload.status });
      })
      .addCase(updateCardLimits, (state, { payload }) => {
        // One change for each limit, since they are answered and ended one by one.
        state.changes.push(...payload.limits.map((limit) => ({ cardId: limit.cardId, limit })));
      }),
});

export const {
  setCurrentCardId,
  setCards,
  setCard,
  updateCardLimit,
  setCardLimits,
  setCardsReady,
  endCardChange,
} = cardsSlice.actions;
export const cardsReducer = cardsSlice.reducer;
