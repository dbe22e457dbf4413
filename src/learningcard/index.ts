/* The cards, for other packages. Code in this repository imports the modules themselves. */
import { ElLearningCard } from './ElLearningCard';

export { ElLearningCard };
export { ElLearningCardNew } from './ElLearningCardNew';
export { goResourcePage } from './goResourcePage';
export { goResourcePageNewCard } from './goResourcePageNewCard';
export default ElLearningCard;
