/** Above the highest value, so that its dot shows whole. */
export const TOP = 12;
export const PLOT_HEIGHT = 220;
/** The plot and the names of the categories below it. */
export const HEIGHT = TOP + PLOT_HEIGHT + 40;
/** Room for the values at the right: at least this, and as much as the longest one takes. */
export const VALUES_WIDTH = 40;
export const DIGIT_WIDTH = 8;
/** From the sides of the plot to the outermost points; half a label finds room there. */
export const EDGE = 32;
export const LABEL_WIDTH = 72;
export const BAND_WIDTH = 30;
export const TOOLTIP_WIDTH = 100;
/** From the top of the chart. */
export const TOOLTIP_CENTRE = 45;
