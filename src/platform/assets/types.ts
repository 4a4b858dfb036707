/** Faces by the family name under which the styles ask for them. */
export type Faces = Record<string, number>;

export interface Assets {
  /** Resolves when texts can be drawn in the faces; rejects when one of them can't be had. */
  loadFonts(faces: Faces): Promise<void>;
}
