/// A mark without effect: despite its name, the object is drawn as usual.
public class IncrementRenderQueue : Behaviour;
