// later: its contents.
public class GlobalLevelDescriptor : Asset;
