// later: its contents.
public class DialogList : Asset;
