/// Lets an effect's clip decide when the effect can hurt.
public class AnimationFxHandler : Behaviour
{
    public Collider colliderFx;

    public void FX_Col_ON() => Switch(true);
    public void FX_Col_OFF() => Switch(false);

    void Switch(bool on)
    {
        if (colliderFx != null) colliderFx.Enabled = on;
    }
}
