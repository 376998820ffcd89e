// later: an effect and how it is pooled.
public class FxGameObject;
