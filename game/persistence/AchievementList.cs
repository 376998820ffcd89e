// later: its contents.
public class AchievementList : Asset;
