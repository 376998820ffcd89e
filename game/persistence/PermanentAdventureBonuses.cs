// later: its contents.
public class PermanentAdventureBonuses : Asset;
