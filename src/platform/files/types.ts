import type { Outcome } from '../outcome';

export interface SaveRequest {
  /** Where the file is. It is asked for without the person's token. */
  address: string;
  /** As the server names it. */
  name?: string | null;
  type: 'application/pdf';
  /** Told how much has come, from 0 to 1, where the server says how much there is. */
  onProgress?: (share: number) => void;
}

export interface Files {
  /**
   * Fetches a file for the person to keep: Android and browsers put it among the downloads, an iPhone asks where
   * it shall go. It never rejects; "unavailable" when the server did not give the file or it could not be kept.
   */
  save(request: SaveRequest): Promise<Outcome>;
}
