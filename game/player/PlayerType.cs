/// The heroes, by their place in the roster.
public enum PlayerType { Rasko = 0, Yestin = 1, Borrak = 2, Pellwin = 3 }
