/// Marks the scene that shows the glyphs of the controllers.
public class ShowControllerGlyphs : SingletonTavik<ShowControllerGlyphs>;
