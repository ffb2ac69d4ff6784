/** Three balloons that rise and pop: good news. */
export const celebrationAnimation = 'assets/animations/celebration.json';
