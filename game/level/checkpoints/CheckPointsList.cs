// later: its contents.
public class CheckPointsList : Asset;
