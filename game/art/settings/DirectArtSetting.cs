/// Gives the scene its look, whatever zone the camera is in.
// later: the look.
public class DirectArtSetting : Behaviour;
