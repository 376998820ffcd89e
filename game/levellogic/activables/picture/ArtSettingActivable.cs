using RaskoToTavikLib;
using Tavik.Visual;

/// Changes the look of the whole scene, or only of a round zone. In a zone, a curve says how strong the new look is over time.
public class ArtSettingActivable : Activable
{
    public enum ArtSettingActivationType { Direct = 0, DirectAutoKill = 1, Sphere = 2 }

    public ArtSettingActivationType actionType;
    public ArtSetting artsetting;                   // if not set, the one on this object
    public ArtSettingSphere artSphere;              // if not set, the one on this object
    public Curve intensityDuringTime;               // strength of the sphere; the curve's input is the share of `changesDuration` that has passed
    public float changesDuration = 3;               // seconds
    public bool enableShpereAtStartAndDisableAtEnd = true;

    Routine changeSphereIntensity;

    public override void OnEnabled()
    {
        if (artsetting == null) artsetting = Get<ArtSetting>();
        if (artSphere == null) artSphere = Get<ArtSettingSphere>();
    }

    public override void Activate()
    {
        if (actionType != ArtSettingActivationType.Sphere)
        {
            if (artsetting != null) ArtSettingManager.AddDirectArtSetting(artsetting, isFadeInOut: actionType == ArtSettingActivationType.DirectAutoKill);
            return;
        }
        StopSphereCoroutine();
        EnableSphere();
        changeSphereIntensity = Run(RaskoToTavikAnimation.ChangeArtSphereIntensity(artSphere, intensityDuringTime, changesDuration, DisableSphere));
    }

    public override void Deactivate()
    {
        StopSphereCoroutine();
        if (artsetting != null) ArtSettingManager.RemoveEffectOfArtSetting(artsetting);
    }

    public void StopSphereCoroutine() => changeSphereIntensity.Stop();
    public void EnableSphere() => SwitchSphere(true);
    public void DisableSphere() => SwitchSphere(false);

    void SwitchSphere(bool on)
    {
        if (enableShpereAtStartAndDisableAtEnd && artSphere != null) artSphere.Enabled = on;
    }
}
