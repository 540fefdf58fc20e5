export const amountColor = '#6F00C7';
export const linkColor = '#0289DC';
export const litigationColor = '#E80000';
export const budgetColor = '#FF6F18';
