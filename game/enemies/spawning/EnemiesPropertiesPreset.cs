// later: its contents.
public class EnemiesPropertiesPreset : Asset;
