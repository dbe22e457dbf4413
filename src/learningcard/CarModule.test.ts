import { CarModule } from './CarModule';

test('a page keeps its own fields around one record for each item, whatever the item is', async () => {
  const page = JSON.stringify({
    total: 40,
    items: [
      { unit_id: 7, type: 'pk' },
      null,
      { type: 'unheard of' },
      { type: 'barrier', title: '半个\ud83d' },
    ],
  });
  const { CardSource } = await CarModule.getCardTempData(page, 'Scenes30');
  expect(JSON.parse(CardSource)).toMatchObject({
    total: 40,
    items: [
      { unitId: '7', temp: 'TempC' },
      { temp: 'TempB' },
      { mobileUrl: 'cmp://com.nosuppot' },
      { temp: 'TempC' },
    ],
  });
});
