/// The kind of a scene.
public enum LevelType { Level = 0, PvP = 1, Menu = 2 }
