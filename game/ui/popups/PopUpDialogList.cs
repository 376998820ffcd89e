namespace Tavik.UI;

// later: its contents.
public class PopUpDialogList : Asset;
