/** One text for both languages: the terms exist in Thai only. */
export default {
  login: {},
};
