// later: its contents.
public class SkipDialogsDatas : Asset;
