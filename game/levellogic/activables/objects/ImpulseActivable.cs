/// A mark that a level may carry. It does nothing, and no switch can name it.
public class ImpulseActivable : Behaviour;
