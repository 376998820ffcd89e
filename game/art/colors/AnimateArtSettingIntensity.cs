using Tavik.Visual;

/// A zone whose look comes and goes, as lightning or a lighthouse does.
public class AnimateArtSettingIntensity : Behaviour
{
    public Curve intensity = Curve.Constant(1);
    public float speed = 1;                         // seconds of the curve played in a second
    public ArtSettingSphere artSphere;

    float time;

    public override void OnStart() => artSphere = Get<ArtSettingSphere>();

    public override void OnFrame()
    {
        if (artSphere == null) return;
        time += speed * Clock.Delta;
        artSphere.intensity = intensity.At(time);
        if (artSphere.circle2D != null && artSphere.Enabled && !artSphere.circle2D.Enabled) artSphere.SynchornizeCollider();      // switches on a collider that was off at intensity 0
    }
}
