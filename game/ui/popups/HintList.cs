// later: its contents.
public class HintList : Asset;
