// later: its contents.
public class BuyableList : Asset;
