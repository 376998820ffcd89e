/// What kind of scene a level is.
public enum LevelType { Level = 0, PvP = 1, Menu = 2 }
