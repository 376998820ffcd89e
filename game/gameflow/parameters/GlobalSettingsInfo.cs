// later: its contents.
public class GlobalSettingsInfo : Asset;
