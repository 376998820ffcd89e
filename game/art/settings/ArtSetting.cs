/// A look that a scene can take: light, colours, fog and blur.
// later: its contents.
public class ArtSetting : Behaviour;
