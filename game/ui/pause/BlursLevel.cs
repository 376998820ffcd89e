/// While its object shows, the level behind it is out of focus.
public class BlursLevel : Behaviour
{
    BlurredPicture blur;

    public override void OnEnabled()
    {
        if (Camera.Main.Is(out var camera)) (blur = camera.Object.GetOrAdd<BlurredPicture>()).Enabled = true;
    }

    public override void OnDisabled()
    {
        if (blur != null) blur.Enabled = false;
    }
}
