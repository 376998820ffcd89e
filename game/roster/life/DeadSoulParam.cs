// later: its contents.
public class DeadSoulParam : Asset;
