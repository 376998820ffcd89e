// later: its contents.
public class UnderworldSoulParam : Asset;
