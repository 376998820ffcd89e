namespace Tavik.Visual;

// later: the shadow itself.
public class CastShadowModifier : Behaviour
{
    public void ShowShadow() { }
    public void HideShadow() { }
    public void HideShadowInstant() { }
    public void ForceHidden(bool force) { }
}
