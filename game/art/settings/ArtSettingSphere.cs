/// A round place with a light and colours of its own.
// later: its look, and blending into it.
public class ArtSettingSphere : Behaviour
{
    public float intensity;
}
