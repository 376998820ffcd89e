/// The attacks that a character has for one situation.
public abstract class AttacksSet;
