// later: its contents.
public class FxList : Asset;
