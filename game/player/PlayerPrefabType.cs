/// The heroes, as flags that can be combined.
[Flags]
public enum PlayerPrefabType { None = 0, Rasko = 1, Yestin = 2, Borrak = 4, Pellwin = 8, VozeruRari = 16 }
