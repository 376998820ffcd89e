/// Gives the scene its look, whatever zone the camera is in.
// later: the look.
public class DirectArtSetting : Behaviour
{
    /// Takes what its settings do out of the picture at once.
    public void RemoveEffects() { }
}
