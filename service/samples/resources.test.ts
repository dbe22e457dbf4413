/*
 * Sends all sample resources and recommendations through prepareCard and checks the cards that
 * come out.
 */
import { prepareCard } from '../../src/learningcard/prepareCard';
import { ResourceType } from '../../src/learningcard/resourceTypes';
import { RECOMMENDATIONS, RESOURCES } from './resources';

test('every sample resource becomes one card, in order, with nothing missing in its texts', () => {
  const items = [...RESOURCES, ...RECOMMENDATIONS];
  // Compared as sets, so a ResourceType without a sample fails here, and so does a sample whose
  // type is not in ResourceType.
  expect(new Set(items.map(({ type }) => type))).toEqual(new Set(Object.values(ResourceType)));

  const cards = items.map(prepareCard);
  expect(cards.map(({ unitId }) => unitId)).toEqual(items.map(({ unit_id }) => unit_id));
  for (const card of cards) {
    expect(card.temp).toMatch(/^Temp[BCDE]$/);
    expect(card.label01).toBeTruthy();
    expect(card.mobileUrl).toMatch(/^(cmp|react|https):\/\//);
    expect(JSON.stringify(card)).not.toMatch(/undefined|NaN|null|Invalid/);
  }
});
