import { asText, readRecord } from '../../src/host/json';

/** Plays the component that keeps the user's favourites: it hears of changes by events, and tells its service. */
export function keepFavourite(origin: string, event: string, payload: string): void {
  const service = `${origin}/service/collection/v1/favourites`;
  const tell = (method: string, address: string, body?: string) =>
    void fetch(address, { method, body }).catch((error) => console.warn(event, error));
  if (event === 'collection_save_event') tell('POST', service, payload);
  if (event === 'collection_delete_event')
    tell('DELETE', `${service}/${asText(readRecord(payload)?.fav_id)}`);
}
