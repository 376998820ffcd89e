// later: its contents.
public class UnlockableList : Asset;
