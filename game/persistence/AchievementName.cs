// later: the others.
public enum AchievementName { MaxGlidingDistance = 10, Combo = 14 }
