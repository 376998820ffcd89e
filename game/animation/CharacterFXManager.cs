// later: its contents.
public class CharacterFXManager : Asset;
