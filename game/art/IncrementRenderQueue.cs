/// Marks an object that is drawn slightly later than usual.
public class IncrementRenderQueue : Behaviour;
