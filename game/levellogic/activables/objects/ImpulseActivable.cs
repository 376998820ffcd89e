/// An empty marker that levels may contain. It does nothing, and switches can't use it.
public class ImpulseActivable : Behaviour;
