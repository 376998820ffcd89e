/// Marks what is drawn a little later than it would be.
public class IncrementRenderQueue : Behaviour;
