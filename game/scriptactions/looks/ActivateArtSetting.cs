using RaskoToTavikLib;
using Tavik.Visual;

namespace ScriptActions;

/// Gives the scene another look: everywhere, or only inside a sphere. Inside a sphere, the strength of the look follows a curve over time.
public class ActivateArtSetting : ScriptAction
{
    public ScriptVariable<SceneObject> gameObject = new();
    public bool useSphere;
    public ArtSetting artsetting;                               // the object's own if not set
    public bool activate = true;                                // for the sphere only; if off, the action begins no new change and stops its previous one
    public ArtSettingSphere artSphere;                          // the object's own if not set
    public Curve intensityOverTime;                             // strength of the sphere over the duration, from 0 to 1
    public ScriptVariable<float> changesDuration = 3f;          // seconds
    public bool toggleShpereActivation = true;                  // the sphere is on only while it changes

    Routine spherePulse;                                        // changes the strength of the sphere; goes on when the state is left
    bool isShown;

    public override void OnEnter()
    {
        if (!ObjectOf(gameObject).Is(out var holder)) return;
        if (artsetting == null) artsetting = holder.Get<ArtSetting>();
        if (artSphere == null) artSphere = holder.Get<ArtSettingSphere>();
        if (useSphere) PulseSphere();
        else if (artsetting != null) AddSetting();
        Finish();
    }

    void AddSetting()
    {
        isShown = true;
        ArtSettingManager.AddDirectArtSetting(artsetting, isFadeInOut: false);
    }

    void PulseSphere()
    {
        spherePulse.Stop();
        if (!activate) return;
        SwitchSphere(true);
        spherePulse = Machine.Run(RaskoToTavikAnimation.ChangeArtSphereIntensity(artSphere, intensityOverTime, changesDuration.value, () => SwitchSphere(false)));
    }

    void SwitchSphere(bool on)
    {
        isShown = on;
        if (toggleShpereActivation && artSphere != null) artSphere.Enabled = on;
    }

    // Gives the level its own look back.
    public override void OnStop()
    {
        spherePulse.Stop();
        if (isShown && useSphere) SwitchSphere(false);
        else if (isShown) ArtSettingManager.RemoveEffectOfArtSetting(artsetting);
        isShown = false;
    }
}
