// later: its contents.
public class CollectibleList : Asset;
