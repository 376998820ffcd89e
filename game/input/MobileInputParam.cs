// later: its contents.
public class MobileInputParam : Asset;
